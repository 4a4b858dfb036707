import type { Profile } from '@/services/types/core';
import { distinctPatients } from './DetailsPatientsHN';
import { type ProfileInfoRow, profileRows } from './profileRows';

const known: Profile = {
  firstname: 'Mana',
  lastname: 'Rakrian',
  birth_date: '2025-01-05',
  gender: 'male',
  cid: '1100500123515',
  mobile_no: '0890123456',
  email: 'mana@example.com',
};

test.each<[string, Profile, 'th' | 'en', Partial<Record<ProfileInfoRow['key'], string>>]>([
  ['in English', known, 'en', { fullName: 'Mana Rakrian', date: '05 January 2025', gender: 'common.gender.male' }],
  ['in Thai', known, 'th', { date: '05 มกราคม 2568', cid: '1100500123515' }],
  ['by passport', { ...known, cid: '', passport: 'GB1234567' }, 'en', { passport: 'GB1234567' }],
  ['of no told gender', { ...known, gender: 'unspecified' }, 'en', { gender: 'myProfile.genderType.unspecified' }],
  ['unknown', {}, 'en', { fullName: '- ', date: '-', gender: '-', passport: '-', mobile_no: '-', email: '-' }],
])('a person %s', (_, profile, language, shown) => {
  const values = Object.fromEntries(profileRows(profile, language, true).map(({ key, value }) => [key, value]));
  expect(values).toMatchObject(shown);
  expect(Object.keys(values)).toHaveLength(6);
});

test('a hospital record that is listed twice shows once, as it came first', () => {
  const rows = distinctPatients([
    { id: 1, hn: 'A' },
    { id: 2, hn: 'B' },
    { id: 1, hn: 'C' },
  ]);
  expect(rows.map(({ hn }) => hn)).toEqual(['A', 'B']);
});

test.each([
  [true, false],
  [false, true],
])('a number that a hospital has proven (%s) can be corrected: %s', (isProven, is_edit) =>
  expect(profileRows(known, 'en', isProven)).toContainEqual(expect.objectContaining({ key: 'cid', is_edit })),
);
