/*
 * Checks which actions an appointment offers and when confirming it is over. The first table
 * changes one open record step by step and compares the whole set of actions; the second moves the
 * clock around the deadline.
 */
import type { Appointment } from '@/services/types/appointment';
import { actionsFor, type Entry, isConfirmOver } from './rules';

/**
 * Allows everything, so each case below names just what takes something away.
 */
const open: Appointment = {
  appointment_no: 'AP1',
  status: { key: 'APPROVED' },
  is_can_change: true,
  is_can_cancel: true,
  is_can_confirm: true,
};

test.each<[string, Partial<Appointment>, Entry, ReturnType<typeof actionsFor>]>([
  ['an open one', {}, {}, { main: 'change', link: 'cancel', keep: 'calendar', confirm: true }],
  [
    'one without a number',
    { appointment_no: '' },
    {},
    { main: 'history', link: 'cancel', keep: 'calendar', confirm: false },
  ],
  [
    'one whose number is no text',
    { appointment_no: 7 as never },
    {},
    { main: 'history', link: 'cancel', keep: 'calendar', confirm: false },
  ],
  [
    'one just booked',
    {},
    { isCreateAppointment: true },
    { main: 'history', link: 'home', keep: 'calendar', confirm: true },
  ],
  [
    'a confirmed one with its visit',
    { status: { key: 'CONFIRMED' }, vn: 'O1', is_can_change: false, is_can_confirm: false },
    {},
    { main: undefined, link: undefined, keep: 'picture', confirm: false },
  ],
  [
    'a cancelled one from a message',
    { status: { key: 'CANCELLED' }, is_can_change: false, is_can_cancel: false, is_can_confirm: false },
    { isNotificationAppointment: true },
    { main: undefined, link: 'home', keep: undefined, confirm: false },
  ],
  ['one from the past', {}, { isHistoryAppointment: true }, { confirm: true }],
])('%s', (_, record, entry, actions) => {
  // `toEqual` treats an undefined property like a missing one, so the rows do not tell `main:
  // undefined` from no `main` at all.
  expect(actionsFor({ ...open, ...record }, entry)).toEqual(actions);
});

// 'SSO' ends at the appointment time itself, other rights 30 minutes later. The exact second of
// the deadline is already too late.
test.each([
  ['SSO', '09:59:59', false],
  ['SSO', '10:00:00', true],
  ['SELFPAY', '10:29:59', false],
  ['SELFPAY', '10:30:00', true],
])('%s at %s: too late is %s', (key, time, isOver) => {
  // The clock and the appointment are both read as local time, so the result does not depend on
  // the machine's time zone.
  jest.useFakeTimers({ now: new Date(`2025-03-04T${time}`) });
  expect(isConfirmOver({ appointment_at: new Date('2025-03-04T10:00').toISOString(), med_right: { key } })).toBe(
    isOver,
  );
  // No time gives undefined and not false, which lets a caller tell 'unknown' from 'still
  // possible'.
  expect(isConfirmOver({ med_right: { key } })).toBeUndefined();
  jest.useRealTimers();
});
