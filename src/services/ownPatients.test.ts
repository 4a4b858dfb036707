import { isSomebodyElses, withOwnPatients, withOwnRecords } from './ownPatients';
import type { HospitalAccount, Patient } from './types/core';

const NOW = new Date('2025-03-04T09:00+07:00');
const profile = { firstname: 'Mana', lastname: 'Rakrian', birth_date: '1990-10-08' };
const asOld = { patient_age_year: 34, patient_age_month: 4, patient_age_day: 24 };
const older = { patient_age_year: 61, patient_age_month: 2, patient_age_day: 1 };

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<Patient>, boolean]>([
  ['a friend’s', { firstname: 'Somsri', lastname: 'Meesuk', ...older }, true],
  ['her husband’s', { firstname: 'Chujai', lastname: 'Rakrian', ...older }, true],
  ['her own', { firstname: 'Mana', lastname: 'Rakrian', ...asOld }, false],
  ['her own, in capitals and without an age', { firstname: 'MANA', lastname: 'Rakrian ' }, false],
  ['her own, in Thai letters', { firstname: 'มานะ', lastname: 'รักเรียน', ...asOld }, false],
  [
    'her own, under the name before her marriage',
    { firstname: 'Mana', lastname: 'Deeying', age: { year: 34, month: 4, day: 25 } },
    false,
  ],
  [
    'a proven one, whatever stands in it',
    { firstname: 'M.', lastname: 'R.', ...older, validated_at: '2024-01-01' },
    false,
  ],
  ['one without a name', older, false],
  [
    'her own, spelt otherwise, of whom the hospital knows no birth date',
    { firstname: 'Maana', lastname: 'Rakrien' },
    false,
  ],
  ['her own, with a title, after her marriage', { firstname: 'Mrs.Mana', lastname: 'Deeying', ...asOld }, false],
  ['her own, with a mistyped birth date', { firstname: 'MANA', lastname: 'Rakrian', ...older }, false],
  ['her father’s, whose name stands in hers', { firstname: 'Man', lastname: 'Rakrian', ...older }, true],
  ['a friend’s of the same first name', { firstname: 'Mana', lastname: 'Meesuk', ...older }, true],
  [
    'her own, in Thai letters, of whom the hospital knows only the year',
    { firstname: 'มานะ', lastname: 'รักเรียน', patient_age_year: 35, patient_age_month: 2, patient_age_day: 3 },
    false,
  ],
  ['a friend’s, in Thai letters', { firstname: 'สมศรี', lastname: 'มีสุข', ...older }, true],
])('%s', (_, patient, isTheirs) => {
  expect(isSomebodyElses({ id: 1, ...patient }, profile)).toBe(isTheirs);
});

test('whose birth date nobody knows, her own counts as a friend’s only by both names', () => {
  const her = { ...profile, birth_date: null };
  expect(isSomebodyElses({ id: 1, firstname: 'Maana', lastname: 'Rakrian', ...older }, her)).toBe(false);
  expect(isSomebodyElses({ id: 1, firstname: 'Somsri', lastname: 'Meesuk', ...older }, her)).toBe(true);
});

test('a twin’s record is a friend’s beside the user’s proven one, and nowhere else', () => {
  const [here, there] = ['sv1', 'sv2'].map((key) => ({ key, group: 'sv' as const }));
  const own: Patient = { id: 1, account: here, firstname: 'มานะ', validated_at: '2024-01-01' };
  const twin: Patient = { id: 2, account: here, firstname: 'Manee', lastname: 'Rakrian', ...asOld };
  const patients = [own, twin, { ...twin, id: 3, account: there }, { ...own, id: 4, validated_at: null }];
  expect(withOwnPatients({ uuid: 'u', profile, patients }).others).toEqual([twin]);
  // Names in other letters say nothing.
  const inThai = { ...profile, firstname: 'มานะ' };
  expect(withOwnPatients({ uuid: 'u', profile: inThai, patients }).others).toBeUndefined();
});

test('a record that only its hospital’s account calls proven is the user’s own, whatever stands in it', () => {
  const account = { key: 'sv1', group: 'sv' as const, patient: { id: 1, validated_at: '2024-01-01' } };
  const own: Patient = { id: 1, account, firstname: 'Jim', lastname: 'Rakrian', ...older };
  const friend: Patient = { ...own, id: 2, firstname: 'Somsri' };
  expect(withOwnPatients({ uuid: 'u', profile, patients: [own, friend] })).toMatchObject({
    patients: [{ id: 1, validated_at: '2024-01-01' }],
    others: [friend],
  });
});

test('the hospitals stand with the user’s own records', () => {
  const own: Patient = { id: 1, firstname: 'Mana', lastname: 'Rakrian' };
  const friend: Patient = { id: 2, firstname: 'Somsri', lastname: 'Meesuk', ...older };
  const user = withOwnPatients({ uuid: 'u', profile, patients: [friend, own] });
  expect(user).toMatchObject({ patients: [own], others: [friend] });

  const at = (key: string, id?: number): HospitalAccount => ({ key, group: 'sv', patient: id ? { id } : undefined });
  const accounts = [at('sv1', 2), at('sv1', 1), at('sv2', 2), at('sv3')];
  expect(withOwnRecords(accounts, user)).toEqual([at('sv1', 1), at('sv2'), at('sv3')]);
});
