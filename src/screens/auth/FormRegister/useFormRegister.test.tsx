import { act } from '@testing-library/react-native';
import { consentService } from '@/services/consentService';
import type { ConsentRecord, Profile } from '@/services/types/core';
import { forgetSession } from '@/services/session';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { dayjs } from '@/utils/date';
import { lockedFields, personFrom, useFormRegister } from './useFormRegister';

const CID = '1100500123515';
const profile: Profile = {
  firstname: 'Mana',
  lastname: 'Rakrian',
  mobile_no: '0890123456',
  email: 'mana@example.com',
  gender: 'male',
  birth_date: '1980-02-01',
};

test.each([
  ['a citizen id', { valueCidPass: CID }, { idKind: 'cid', id: CID }],
  ['a passport of 13 characters', { valueCidPass: 'AB12345678901' }, { idKind: 'passport', id: 'AB12345678901' }],
  ['too short a number', { valueCidPass: 'AB12' }, { idKind: 'cid', id: '' }],
  ['the number of the profile', { valueUser: { profile: { passport: 'GB1234567' } } }, { id: 'GB1234567' }],
  ['a phone number of the sign-in', { valueEmailPhone: '0890123456' }, { phone: '0890123456', email: '' }],
  ['an address of the sign-in', { valueEmailPhone: 'm@example.com' }, { phone: '', email: 'm@example.com' }],
  [
    'what was typed before',
    { valueEmailPhone: 'old@example.com', valueUser: { phone: '0812345678', email: 'm@example.com' } },
    { phone: '0812345678', email: 'm@example.com' },
  ],
  ['no known gender', { valueUser: { profile: { gender: 'unspecified' as const } } }, { gender: undefined }],
  ['a date with a time', { valueDob: 'Tue Feb 01 1980 00:30:00' }, { birthDate: '1980-02-01' }],
])('the form begins with %s', (_, given, person) => {
  expect(personFrom(given)).toMatchObject(person);
});

test.each([
  ['phone', {}, ['phone']],
  ['email', { isProven: true }, ['email', 'birthDate']],
  ['google', { skipCreate: true }, []],
  ['', { previewOnly: true }, ['gender', 'firstname', 'lastname']],
] as const)('signed in by %s with %j, received fields stay and empty ones are open', (flow, mode, locked) => {
  const lockedOf = (given: Profile) =>
    Object.entries(lockedFields(personFrom({ valueUser: { profile: given } }), { flow, ...mode }))
      .filter(([, isLocked]) => isLocked)
      .map(([field]) => field);
  expect(lockedOf(profile)).toEqual(locked);
  expect(lockedOf({})).toEqual([]);
});

const create = jest.spyOn(userService, 'CREATE_USER_PROFILE');
const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE');
const refuse = jest.spyOn(consentService, 'PUT_CONSENTS');

const open = (given: object) => renderScreenHook(useFormRegister, given).result;

beforeEach(async () => {
  jest.clearAllMocks();
  await forgetSession();
  create.mockResolvedValue({ success: true, data: profile });
  update.mockResolvedValue({ success: true, data: profile });
});

test('the tenth digit of the phone number enables the button, and a begun citizen id must be whole', () => {
  const form = open({ valueUser: { profile: { ...profile, mobile_no: '' } } });
  const type = (field: 'phone' | 'id', text: string) => act(() => form.current.form.type(field)(text));
  type('phone', '089012345');
  expect(form.current.isComplete).toBe(false);
  type('phone', '0890123456');
  expect(form.current.isComplete).toBe(true);
  expect(form.current.locked.phone).toBe(false);
  type('id', '11005');
  expect(form.current.isComplete).toBe(false);
  type('id', CID);
  expect(form.current.isComplete).toBe(true);
});

test('a visitor without any phone is reached by e-mail, and a number that was begun must be whole', () => {
  const form = open({ valueCidPass: 'K1234567X', valueUser: { profile: { ...profile, mobile_no: '' } } });
  const type = (field: 'phone' | 'email', text: string) => act(() => form.current.form.type(field)(text));
  expect(form.current.isComplete).toBe(true);
  type('phone', '+65');
  expect(form.current.isComplete).toBe(false);
  type('phone', '');
  type('email', '');
  expect(form.current.isComplete).toBe(false);
});

test.each([
  [[{ id: 1, hn: '' }], false, [['replace', 'SearchData', expect.objectContaining({ valueCidPass: '1100500123514' })]]],
  [[{ id: 1, hn: '', validated_at: '2026-01-05T10:00:00Z' }], true, [['navigate', 'SuccessRegister']]],
])('with the records %j the received number and birth date are locked: %s', async (patients, isLocked, way) => {
  store.dispatch(setUser({ patients }));
  const form = open({ valueCidPass: CID, valueDob: profile.birth_date, valueUser: { profile }, previewOnly: true });
  expect(form.current.locked).toMatchObject({ id: isLocked, birthDate: isLocked });
  if (!isLocked) act(() => form.current.form.type('id')('1100500123514'));
  await act(async () => void (await form.current.updateUserProfile()));
  expect(update).toHaveBeenCalledWith(expect.objectContaining({ cid: isLocked ? CID : '1100500123514' }));
  expect(moves).toEqual(way);
});

test('a saved profile is not saved again while the consent behind it fails, unless it was changed', async () => {
  const consent = { document: { consented_at: null }, codes: [{ code: 'A' }] } as ConsentRecord;
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: true, data: consent });
  refuse.mockResolvedValueOnce({ success: false }).mockResolvedValueOnce({ success: false });
  const birth_date = `${dayjs().year() - 19}-06-02`;
  const valueUser = { profile: { ...profile, birth_date }, patients: [{ id: 1 }] };
  const form = open({ valueCidPass: CID, valueUser, skipCreate: true });
  const save = () => act(async () => void (await form.current.updateUserProfile()));

  await save();
  await save();
  expect(create.mock.calls).toEqual([[expect.objectContaining({ cid: CID, birth_date, gender: 'male' })]]);
  expect(moves).toEqual([]);

  refuse.mockResolvedValue({ success: true, data: consent });
  act(() => form.current.form.change({ firstname: 'Manee' }));
  await save();
  expect(create).toHaveBeenCalledTimes(1);
  expect(update.mock.calls).toEqual([[expect.objectContaining({ firstname: 'Manee' })]]);
  expect(moves).toEqual([['navigate', 'SuccessRegister']]);
});
