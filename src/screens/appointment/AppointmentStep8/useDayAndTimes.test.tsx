import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { doctorsService } from '@/services/doctorsService';
import type { TimeTable } from '@/services/types/appointment';
import { store } from '@/store';
import type { AppointmentSteps } from '@/store/appointment';
import { modalError, modalLoading } from '@/store/modal';
import { blur, focus, renderScreenHook } from '@/testing/screen';
import { useDayAndTimes } from './useDayAndTimes';

jest.mock('@/services/doctorsService', () => ({
  doctorsService: {
    GET_DOCTOR_BY_ID: jest.fn(),
    GET_DOCTOR_DATETABLE_BY_DOCTOR_ID: jest.fn(),
    GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID: jest.fn(),
    GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY: jest.fn(),
    GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID: jest.fn(),
  },
}));
const service = jest.mocked(doctorsService);
const times = {
  sso: service.GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY,
  doctor: service.GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID,
};
const clinicTimes = service.GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID;

const ok = <Data,>(data: Data) => ({ success: true as const, data });
const table = (advance_booking_hours?: number, id = 900): TimeTable => ({
  advance_booking_hours,
  times_list: [{ time_of_day: 'morning', time_slots: [{ id, time_from: '09:00' }] }],
});

const hospital = { key: 'sv1', group: 'sv', patient: { id: 9 } } as const;

const open = async (steps: AppointmentSteps, canBook = true) => {
  const read = () => ({ item_2: hospital, ...steps });
  const { result } = renderScreenHook(() => useDayAndTimes({ read, canBook }));
  await act(async () => {});
  return result;
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  jest.useFakeTimers({ now: new Date('2025-03-04T08:00+07:00'), doNotFake: ['queueMicrotask', 'nextTick'] });
  service.GET_DOCTOR_BY_ID.mockResolvedValue(ok({ id: 7 }));
  times.doctor.mockResolvedValue(ok(table()));
});
afterEach(() => jest.useRealTimers());

test.each([
  [23, '2025-03-04'],
  [24, '2025-03-05'],
  [36, '2025-03-06'],
  [47, '2025-03-06'],
  [60, '2025-03-07'],
])('%i hours ahead: the first day is %s, with its own times', async (hours, day) => {
  times.sso.mockImplementation(async (_, of) => ok(table(hours, Number(of.slice(-2)))));
  const screen = await open({ item_4: 'SSO', item_7: 'NoneDoctor' });
  expect(screen.current.day).toBe(day);
  expect(times.sso).toHaveBeenLastCalledWith('sv1', day);
  expect(screen.current.times[0].time_slots?.[0].id).toBe(Number(day.slice(-2)));
  expect(clinicTimes).not.toHaveBeenCalled();
});

test('a new patient starts tomorrow, everybody else today', async () => {
  service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID.mockResolvedValue(ok({ date_list: [] }));
  const steps = { item_7: { id: 7 } };
  expect((await open({ ...steps, item_2: { key: 'sv1', group: 'sv' } })).current.day).toBe('2025-03-05');
  expect((await open(steps)).current.day).toBe('2025-03-04');
});

test.each([
  ['15:00', '2025-03-04'],
  ['15:20', '2025-03-06'],
])('whoever books at %s finds the first day with a time left', async (now, day) => {
  jest.setSystemTime(new Date(`2025-03-04T${now}+07:00`));
  const date_list = [{ date: '2025-03-05', status: false }];
  service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID.mockResolvedValue(ok({ date_list, advance_booking_hours: 2 }));
  const time_slots = [
    { id: 1600, time_from: '16:00', time_to: '16:30', is_available: false },
    { id: 1630, time_from: '16:30', time_to: '17:00', is_available: true },
    { id: 1800, time_from: '18:00', time_to: '18:30', is_available: false },
  ];
  times.doctor.mockResolvedValue(ok({ times_list: [{ time_of_day: 'afternoon' as const, time_slots }] }));
  expect((await open({ item_7: { id: 7 } })).current.day).toBe(day);
});

test('social security wants to know a day ahead: in the evening the day after tomorrow comes first, unless closed', async () => {
  jest.setSystemTime(new Date('2025-03-04T17:30+07:00'));
  const time_slots = [{ id: 1600, time_from: '16:00', time_to: '16:30', is_available: true }];
  times.sso.mockImplementation(async (_, day) =>
    ok({
      advance_booking_hours: 24,
      times_list: day === '2025-03-06' ? [] : [{ time_of_day: 'afternoon' as const, time_slots }],
    }),
  );
  expect((await open({ item_4: 'SSO' })).current.day).toBe('2025-03-07');
});

const away = (...days: string[]) => days.map((date) => ({ date, status: false }));
test.each<[string, AppointmentSteps, number, string, string]>([
  ['a doctor', { item_7: { id: 7 } }, 2, '2025-03-20', '2025-03-20'],
  ['a doctor who is away by then', { item_7: { id: 7 } }, 2, '2025-03-25', '2025-03-25'],
  ['a doctor who has no time left', { item_7: { id: 7 } }, 2, '2025-03-21', '2025-03-21'],
  ['a doctor who wants to know early', { item_7: { id: 7 } }, 48, '2025-03-20', '2025-03-20'],
  ['a doctor who wants to know early, for tomorrow', { item_7: { id: 7 } }, 48, '2025-03-05', '2025-03-06'],
  ['nobody in particular', { item_7: 'NoneDoctor', item_5: { id: 11 } }, 2, '2025-03-20', '2025-03-20'],
  ['nobody, on a full day', { item_7: 'NoneDoctor', item_5: { id: 11 } }, 2, '2025-03-21', '2025-03-21'],
  ['social security', { item_4: 'SSO', item_7: 'NoneDoctor' }, 24, '2025-03-20', '2025-03-20'],
  ['social security, for tomorrow', { item_4: 'SSO' }, 48, '2025-03-05', '2025-03-06'],
  ['nobody in particular, from yesterday', { item_7: 'NoneDoctor', item_5: { id: 11 } }, 0, '2025-03-03', '2025-03-04'],
])(
  'whoever moves an appointment with %s finds its own day, unless that is too early',
  async (_, steps, hours, own, day) => {
    service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID.mockResolvedValue(
      ok({ date_list: away('2025-03-25', '2025-03-26'), advance_booking_hours: hours }),
    );
    const timesOf = async (_id: unknown, of: string) => ok(of === '2025-03-21' ? { times_list: [] } : table(hours));
    times.doctor.mockImplementation(timesOf);
    times.sso.mockImplementation(timesOf);
    clinicTimes.mockImplementation(timesOf);
    expect((await open({ ...steps, appointmentAt: `${own}T01:00:00Z` })).current.day).toBe(day);
  },
);

test('whoever chooses a doctor who is away for months stays on today', async () => {
  const dates = service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID;
  dates.mockImplementation(async (_, query) => {
    const month = `${query?.begin_date}`.slice(0, 8);
    const date_list = Array.from({ length: 31 }, (__, at) => `${month}${`${at + 1}`.padStart(2, '0')}`);
    return ok({ date_list: away(...date_list) });
  });
  times.doctor.mockResolvedValue(ok({ times_list: [] }));
  const screen = await open({ item_7: { id: 7 } });
  expect(screen.current).toMatchObject({ day: '2025-03-04', times: [] });
  expect(screen.current.dateTable[3]).toEqual({ date: '2025-03-04', status: false });
  expect(times.doctor).toHaveBeenCalledTimes(1);
});

test('the calendar knows the days of the month that it opens on', async () => {
  const dates = service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID;
  dates.mockResolvedValue(ok({ date_list: [] }));
  await open({ item_7: { id: 7 }, appointmentAt: '2025-03-20T01:00:00Z' });
  expect(dates.mock.calls).toEqual([[7, { begin_date: '2025-03-04' }]]);

  dates.mockClear();
  jest.setSystemTime(new Date('2025-03-31T08:00+07:00'));
  dates.mockResolvedValue(ok({ date_list: [], advance_booking_hours: 48 }));
  expect((await open({ item_7: { id: 7 } })).current.day).toBe('2025-04-02');
  expect(dates.mock.calls).toEqual([
    [7, { begin_date: '2025-03-31' }],
    [7, { begin_date: '2025-04-01' }],
  ]);
});

test('a time goes with its day, and stays when the same day is confirmed', async () => {
  service.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID.mockResolvedValue(ok({ date_list: [] }));
  const screen = await open({ item_7: { id: 7 } });
  act(() => screen.current.setSlot({ id: 900 }));
  await act(async () => void screen.current.handleSelectDate('2025-03-04'));
  expect(screen.current.slot).toEqual({ id: 900 });
  await act(async () => void screen.current.handleSelectDate('2025-03-05'));
  expect(screen.current).toMatchObject({ day: '2025-03-05', slot: undefined });
});

test('when the times of a day fail to come, those of the day before do not stand in', async () => {
  clinicTimes.mockResolvedValue(ok(table()));
  const screen = await open({ item_7: 'NoneDoctor', item_5: { id: 11 } });
  act(() => screen.current.setSlot({ id: 900 }));

  clinicTimes.mockResolvedValue({ success: false });
  await act(async () => void screen.current.handleSelectDayFromCalendar('2025-03-08'));
  expect(screen.current).toMatchObject({ day: '2025-03-08', slot: undefined, times: [] });
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(modalLoading(store.getState())).toBe(false);

  expect(screen.current.hasFailed).toBe(true);
  clinicTimes.mockResolvedValue(ok(table(2, 908)));
  await act(async () => screen.current.retry());
  expect(screen.current).toMatchObject({ day: '2025-03-08', hasFailed: false });
  expect(screen.current.times[0].time_slots?.[0].id).toBe(908);
});

test('a doctor who takes no bookings here is only shown', async () => {
  const screen = await open({ item_7: { id: 7 } }, false);
  expect(screen.current).toMatchObject({ doctor: { id: 7 }, day: undefined });
  expect(times.doctor).not.toHaveBeenCalled();
  expect(modalLoading(store.getState())).toBe(false);
});

test('a time that has passed while the screen stood open is not sent, and the next ones show', async () => {
  const eight = { id: 830, time_from: '08:30', time_to: '09:00', is_available: true };
  const screen = await open({ item_7: { id: 7 } });
  act(() => screen.current.setSlot(eight));
  const send = jest.fn(async () => {});
  await act(() => screen.current.confirmWith(send));
  expect(send).toHaveBeenCalledWith('2025-03-04', eight);

  jest.setSystemTime(new Date('2025-03-04T09:20+07:00'));
  await act(() => screen.current.confirmWith(send));
  expect(send).toHaveBeenCalledTimes(1);
  expect(screen.current).toMatchObject({ day: '2025-03-04', slot: undefined });
  expect(modalError(store.getState()).title).toBe('app.timeIsOver.title');

  jest.setSystemTime(new Date('2025-03-05T06:00+07:00'));
  await blur();
  await focus();
  expect(screen.current.day).toBe('2025-03-05');
  expect(times.doctor).toHaveBeenLastCalledWith(7, '2025-03-05');
});
