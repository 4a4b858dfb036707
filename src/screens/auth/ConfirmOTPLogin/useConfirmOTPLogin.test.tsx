import { act } from '@testing-library/react-native';
import { accountService } from '@/services/accountService';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import { patientService } from '@/services/patientService';
import type { ConsentRecord, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { endHospitalLink, linkState, setSyncHospital, setValidateAppointment } from '@/store/hospitalLink';
import { getSteps, setSteps } from '@/store/appointment';
import { setForgetPin, signInState } from '@/store/signIn';
import { setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import type { RecordHolder } from '@/services/types/signIn';
import { useConfirmOTPLogin } from './useConfirmOTPLogin';

jest.mock('@/screens/preHome/usePreHome', () => ({ chooseHospital: () => undefined }));

const RECORD: RecordHolder = { key: 'sv1', patient: { id: 9061 } };
const LOGIN: RecordHolder = { patient: { masked_mobile_no: { masked: '08x', md5: 'x' } } };
const mana: User = {
  uuid: 'mana',
  profile: { firstname: 'Mana', lastname: 'Rakrian', birth_date: '1980-02-01' },
  patients: [{ id: 9061 }],
};

const link = jest.spyOn(patientService, 'ADD_MY_PATIENT');
const logIn = jest.spyOn(LoginService, 'POST_LOGIN');
const load = jest.spyOn(userService, 'GET_USER');
const consents = jest.spyOn(consentService, 'GET_CONSENTS');

const consent = (consented_at: string | null) => ({
  success: true as const,
  data: { document: { consented_at }, codes: [{ code: 'A', is_approved: true }] } as ConsentRecord,
});

const open = (hospital: RecordHolder) => {
  const given = { type: 'phone', value: '0890123456', refCode: 'ABCD', hospital, valueDob: '1980-02-01' };
  const { result } = renderScreenHook(useConfirmOTPLogin, given);
  act(() => result.current.code.setCode('123456'));
  return () => act(async () => void (await result.current.handleConfirm()));
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setForgetPin(false));
  store.dispatch(endHospitalLink());
  link.mockResolvedValue({ success: true, data: { id: 9061 } });
  logIn.mockResolvedValue({ success: true, data: {} });
  load.mockResolvedValue({ success: true, data: mana });
  consents.mockResolvedValue(consent('2025-01-01'));
  jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT').mockResolvedValue({ success: true, data: [] });
});

test('a refused code may be corrected; an accepted one is never sent again, whatever fails after it', async () => {
  const confirm = open(RECORD);
  link.mockResolvedValueOnce({ success: false });
  await confirm();
  load.mockResolvedValueOnce({ success: false });
  await confirm();
  expect(moves).toEqual([]);
  await confirm();
  expect(link.mock.calls).toEqual([[{ ref_no: 'ABCD', password: '123456' }], [{ ref_no: 'ABCD', password: '123456' }]]);
  expect(moves).toEqual([
    ['navigate', 'ConnectHospital', expect.objectContaining({ hospital: RECORD, valueDob: '1980-02-01' })],
  ]);
});

test('a record whose link was answered by nobody is found linked, though the code is refused by then', async () => {
  const confirm = open(RECORD);
  link.mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: false, status: 400 });
  load.mockResolvedValueOnce({ success: false });
  const known = { id: 9061, account: { key: 'sv1', group: 'sv' as const } };
  load.mockResolvedValue({ success: true, data: { ...mana, patients: [known] } });
  await confirm();
  await confirm();
  expect(moves).toEqual([]);

  load.mockResolvedValue({
    success: true,
    data: { ...mana, patients: [{ ...known, validated_at: '2026-03-05T10:00:00Z' }] },
  });
  await confirm();
  expect(moves).toEqual([['navigate', 'ConnectHospital', expect.objectContaining({ hospital: RECORD })]]);
});

test('who has not answered about marketing is asked above the result', async () => {
  consents.mockResolvedValue(consent(null));
  await open(RECORD)();
  expect(moves.map(([, route]) => route)).toEqual(['ConnectHospital', 'MarketingPolicy']);
});

test.each([
  ['2025-01-01', ['AppointmentStep5']],
  [null, ['AppointmentStep5', 'MarketingPolicy']],
])('a booking goes on for the linked patient; marketing answered: %s', async (answered, routes) => {
  store.dispatch(setValidateAppointment(true));
  store.dispatch(setSteps({ item_1: 'appointment-me', item_2: { key: 'sv1', group: 'sv' } }));
  consents.mockResolvedValue(consent(answered));
  await open(RECORD)();
  expect(getSteps(store.getState())).toEqual({
    item_1: 'appointment-me',
    item_2: { key: 'sv1', group: 'sv', patient: { id: 9061 } },
  });
  expect(moves).toEqual([['reset', ['TabStack', ...routes]]]);
  expect(linkState(store.getState()).is_validate_appointment).toBe(false);
});

test('a link inside the app ends at the profile, or first at the terms', async () => {
  store.dispatch(setSyncHospital(true));
  consents.mockResolvedValueOnce({ success: false });
  const confirm = open(RECORD);
  await confirm();
  expect(moves).toContainEqual(['navigate', 'ConSent', { inputEmailPhone: '', hospital: RECORD }]);
  expect(linkState(store.getState()).isSyncHospital).toBe(true);

  await confirm();
  expect(moves.at(-1)).toEqual(['reset', ['TabStack', 'ProfileDetails']]);
  expect(linkState(store.getState()).isSyncHospital).toBe(false);
});

test('with a forgotten PIN the code of a login signs in, that of a record links it', async () => {
  store.dispatch(setForgetPin(true));
  store.dispatch(setUser(mana));
  // Two people may share a phone number, and the server then knows one of them by it.
  load.mockResolvedValueOnce({ success: true, data: { ...mana, uuid: 'wanna' } });
  await open(LOGIN)();
  expect(moves).toEqual([]);

  await open(LOGIN)();
  expect(logIn).toHaveBeenCalledWith({ provider: 'mobile_no', ref_no: 'ABCD', password: '123456' });
  expect(moves).toContainEqual(['navigate', 'PinCode', { isFirstTime: false }]);
  expect(link).not.toHaveBeenCalled();

  await open(RECORD)();
  expect(link).toHaveBeenCalledTimes(1);
  expect(signInState(store.getState()).forgetPin).toBe(true);
});
