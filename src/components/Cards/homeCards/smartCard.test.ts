import type { SmartNavigation } from '@/services/types/home';
import { amountText, memberNames, queueColumns, queueState, visitStatus } from './smartCard';

const counts = { room: '12', room_queue_count: 2, clinic_queue_count: 5 };

test.each([
  ['CALL', 'ถึงคิวเข้ารับบริการ', ['12', '2']],
  ['HOLD', 'รอเข้ารับบริการ', ['12', '2']],
  ['NEW', 'รอเข้ารับบริการ', ['12', '5']],
  ['SOMETHING_NEW', 'รอเข้ารับบริการ', ['12', '5']],
  ['APPROVED', 'รอชำระค่ารักษา', ['12', '5']],
  ['DRUG_GET', 'รอรับยา', []],
])('a queue at %s says "%s" and counts %j', (event, text, values) => {
  expect(queueState(event).text).toBe(text);
  expect(queueColumns({ ...counts, event }).map(({ value }) => value)).toEqual(values);
});

test('a room without a name is left out, and nobody before the person is still a count', () => {
  const item = { event: 'CALL', room: 12, room_queue_count: 0 } as unknown as SmartNavigation;
  expect(queueColumns(item)).toEqual([{ label: 'รออีก (คิว) :', value: '0' }]);
});

test.each([
  [1234567.5, '1,234,567.50 ฿'],
  ['1280', '1,280.00 ฿'],
  [0, '0.00 ฿'],
  [undefined, '-'],
])('an amount of %s reads %s', (amount, text) => {
  expect(amountText(amount)).toBe(text);
});

test('a member without a first name, a last name or a relation', () => {
  const named = (patient: object) => ({ member_detail: { user_patient: { patient } } });
  expect(memberNames(named({ firstname: 'ภูผา', lastname_en: 'P' }), 'th')).toEqual({ name: 'ภูผา', relation: '-' });
  expect(memberNames(named({ firstname: 'ภูผา', lastname_en: 'P' }), 'en')).toEqual({ name: 'ภูผา', relation: '-' });
  expect(memberNames(named({ lastname: 'ดี' }), 'en').name).toBe('- ดี');
  expect(memberNames({}, 'th').name).toBe('-');
});

test('an unknown status of a visit is not shown', () => {
  expect(visitStatus('WAITING')).toBe('appointment.status.WAITING');
  expect(visitStatus('MOVED')).toBeUndefined();
});
