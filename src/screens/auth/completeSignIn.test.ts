import { storage } from '@/platform/storage';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import type { ConsentRecord, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setSyncHospital, linkState } from '@/store/hospitalLink';
import { setForgetPin, signInState } from '@/store/signIn';
import { getPersisrUser, resetUserPersist, setCurrentPatientId } from '@/store/userPersist';
import type { AppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { completeSignIn, isTermAccepted, type SignInDetails } from './completeSignIn';

const navigation = {
  navigate: jest.fn(),
  replace: jest.fn(),
  reset: jest.fn(),
} as unknown as jest.Mocked<AppNavigation>;

const term = (consented_at: string | null, ...answers: boolean[]) => ({
  success: true as const,
  data: {
    key: 'term',
    document: { consented_at },
    codes: answers.map((is_approved, index) => ({ code: String(index), is_approved })),
  } as ConsentRecord,
});

const ACCEPTED = term('2025-01-01', true);
const somsri: User = {
  uuid: 'somsri',
  has_pin: true,
  profile: {
    cid: '',
    passport: 'AB12345',
    firstname: 'Somsri',
    lastname: '',
    birth_date: '1980-02-01',
    mobile_no: '0811111111',
    email: 's@e.co',
  },
  patients: [{ id: 7 }, { id: 9 }],
};

const signIn = async (user: User, details: SignInDetails = {}, terms = ACCEPTED) => {
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: user });
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue(terms);
  return store.dispatch(completeSignIn(navigation, details));
};

beforeEach(async () => {
  jest.clearAllMocks();
  await storage.clear();
  store.dispatch(resetUserPersist());
  settings.is_vitaroConfig = true;
});

describe('whom the next start remembers', () => {
  test.each([
    ['the person with a birth date', '1980-02-01', 'somchai', 'somsri'],
    ['nobody, when another person was here before', null, 'somchai', null],
    ['the same person as before', null, 'somsri', 'somsri'],
  ])('%s', async (_, birth_date, before, after) => {
    await storage.setItem('user_uuid', before);
    await signIn({ ...somsri, profile: { ...somsri.profile, birth_date } });
    expect(await storage.getItem('user_uuid')).toBe(after);
  });
});

test.each([
  [undefined, [7, 9], 7],
  [9, [7, 9], 9],
  [5, [7], 7],
])('with patient %s chosen before, %j linked now, %s is current', async (before, linked, after) => {
  if (before) store.dispatch(setCurrentPatientId(before));
  await signIn({ ...somsri, patients: linked.map((id) => ({ id })) });
  expect(getPersisrUser(store.getState()).current_patient_id).toBe(after);
});

test('a patient whom nobody has linked any more is forgotten with all that was kept', async () => {
  store.dispatch(setCurrentPatientId(5));
  await signIn({ ...somsri, patients: [] });
  expect(getPersisrUser(store.getState())).toMatchObject({ current_patient_id: false, userHapPin: undefined });
});

test.each([
  ['an answer to the first code', ACCEPTED, true],
  ['an answer to the second code alone', term('2025-01-01', false, true), false],
  ['no codes', term('2025-01-01'), false],
  ['no date', term(null, true), false],
  ['no reply', { success: false as const }, false],
])('terms with %s: %s', (_, reply, accepted) => {
  expect(isTermAccepted(reply)).toBe(accepted);
});

describe('the next screen', () => {
  const identity = { valueCidPass: 'AB12345', valueDob: '1980-02-01' };
  test.each<[string, Partial<User>, unknown[]]>([
    [
      'nothing is known',
      { patients: [], profile: null },
      ['navigate', 'InputCidPassport', { inputEmailPhone: 'typed' }],
    ],
    [
      'no hospital is linked',
      { patients: [] },
      ['navigate', 'ChoseHospital', { ...identity, valueEmailPhone: '0811111111', refresh: true }],
    ],
    [
      'both names are missing',
      { profile: { ...somsri.profile, firstname: '' } },
      ['replace', 'FormRegister', { ...identity, valueEmailPhone: 's@e.co' }],
    ],
    [
      'the birth date is missing',
      { profile: { ...somsri.profile, birth_date: null } },
      [
        'replace',
        'FormRegister',
        expect.objectContaining({ valueUser: { profile: expect.objectContaining({ firstname: 'Somsri' }) } }),
      ],
    ],
    ['all is known', {}, ['reset', 'PreHome']],
    ['no PIN was ever set', { has_pin: false }, ['navigate', 'PinCode', { isFirstTime: true }]],
  ])('when %s', async (_, change, expected) => {
    await signIn({ ...somsri, ...change }, { inputEmailPhone: 'typed', formContact: 'email' });
    const calls = (['navigate', 'replace', 'reset'] as const).flatMap((way) =>
      navigation[way].mock.calls.map((call: unknown[]) => [way, ...call]),
    );
    expect(calls).toEqual([expected]);
  });

  test('is the terms as long as they are not accepted', async () => {
    const nameSocial = { firstname: 'Somsri' };
    await signIn(somsri, { inputEmailPhone: 's@e.co', nameSocial }, term(null));
    expect(navigation.navigate.mock.calls).toEqual([['ConSent', { inputEmailPhone: 's@e.co', nameSocial }]]);
  });

  test('joins logins in the telemedicine build, when there are others', async () => {
    settings.is_vitaroConfig = false;
    const merges = jest
      .spyOn(LoginService, 'GET_MERGE')
      .mockResolvedValue({ success: true, data: [{ provider: 'apple' }] });
    await signIn(somsri, { offerMerge: true });
    expect(navigation.navigate).toHaveBeenCalledWith('AccountSyncProgress', { step: 0 });
    await signIn({ ...somsri, has_pin: undefined }, { offerMerge: true });
    expect(navigation.navigate).toHaveBeenLastCalledWith('PinCode', { isFirstTime: true });
    merges.mockResolvedValue({ success: true, data: [] });
    await signIn(somsri, { offerMerge: true });
    expect(navigation.reset).toHaveBeenCalledWith('PreHome');
  });

  test('does not open when the record cannot be loaded', async () => {
    jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: false });
    expect(await store.dispatch(completeSignIn(navigation, {}))).toMatchObject({ success: false });
    expect(navigation.navigate).not.toHaveBeenCalled();
    expect(navigation.reset).not.toHaveBeenCalled();
  });
});

test('ends what an earlier flow left open', async () => {
  store.dispatch(setForgetPin(true));
  store.dispatch(setSyncHospital(true));
  await signIn(somsri);
  expect(signInState(store.getState()).forgetPin).toBe(false);
  expect(linkState(store.getState()).isSyncHospital).toBe(false);
});
