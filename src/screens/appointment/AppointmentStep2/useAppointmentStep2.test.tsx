import { act, waitFor } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { accountService } from '@/services/accountService';
import { appointmentService } from '@/services/appointmentService';
import { patientService } from '@/services/patientService';
import type { HospitalAccount } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { modalError, modalLoading, resetAllModal } from '@/store/modal';
import { setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { useAppointmentStep2 } from './useAppointmentStep2';

const own: HospitalAccount = { key: 'sv1', group: 'sv', patient: { id: 1, validated_at: '2024-01-01' } };
const unproven: HospitalAccount = { key: 'sv2', group: 'sv', patient: { id: 2 } };
// No record may also come as an empty list.
const unknown: HospitalAccount = { key: 'sv3', group: 'sv', patient: [] as never };
const other: HospitalAccount = { key: 'bm1', group: 'bm' };

const accounts = jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT');
const rights = jest.spyOn(appointmentService, 'GET_MEDRIGHT_BY_PATIENT_ID');
const create = jest.spyOn(patientService, 'ADD_MY_PATIENT');

const open = async () => {
  const { result } = renderScreenHook(useAppointmentStep2);
  await waitFor(() => expect(modalLoading(store.getState())).toBe(false));
  return result;
};
const booking = () => getSteps(store.getState());

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  await changeLanguage('en');
  store.dispatch(resetAllModal());
  store.dispatch(
    setUser({ uuid: 'u', profile: { firstname: 'Mana', lastname: 'Rakrian', gender: 'male', cid: null } }),
  );
  // What somebody left behind who came back from a later step.
  store.dispatch(setSteps({ item_1: 'appointment-me', item_5: { id: 1 }, otherPatient: { id: 99 }, text_5: 'heart' }));
  accounts.mockResolvedValue({ success: true, data: [own, unproven, unknown, other] });
});

test('a hospital is known once its record is proven; each brand has its own list', async () => {
  const step = await open();
  expect(step.current).toMatchObject({ known: [own], others: [unproven, unknown] });
  act(() => step.current.setBrand('bm'));
  expect(step.current).toMatchObject({ known: [], others: [other] });
});

test.each([
  ['with social security', { success: true as const, data: [{ key: 'SSO', is_sso: true }] }, '', 'AppointmentStep4'],
  ['that pays itself', { success: true as const, data: [{ key: 'SELFPAY' }] }, 'SELFPAY', 'AppointmentStep5'],
])('a patient %s', async (_, reply, item_4, route) => {
  rights.mockResolvedValue(reply);
  const step = await open();
  await act(async () => step.current.choose(own));
  expect(booking()).toEqual({ item_1: 'appointment-me', item_2: own, item_4 });
  expect(moves).toEqual([['navigate', route]]);
});

test('nobody is booked as paying herself because her rights could not be asked for', async () => {
  rights.mockResolvedValue({ success: false, status: 500 });
  const step = await open();
  await act(async () => step.current.choose(own));
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([]);
});

test('a record that is not proven yet is confirmed first', async () => {
  const step = await open();
  await act(async () => step.current.choose(unproven));
  expect(moves).toEqual([['navigate', 'ConfirmHospitalAppointment']]);
  expect(create).not.toHaveBeenCalled();
});

test('a hospital without a record opens one, and only one however often it is chosen', async () => {
  const step = await open();
  create.mockResolvedValue({ success: false, status: 500 });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'u' } });
  await act(async () => step.current.choose(unknown));
  expect(moves).toEqual([]);
  expect(modalError(store.getState()).isOpen).toBe(true);

  create.mockClear();
  create.mockResolvedValue({ success: true, data: { id: 7, firstname: 'Mana', hn: '1' } });
  await act(async () => step.current.choose(unknown));
  await act(async () => step.current.choose(unknown));
  expect(create.mock.calls).toEqual([
    [{ firstname: 'Mana', lastname: 'Rakrian', gender: 'male', preferred_language: 'en', account_key: 'sv3' }],
  ]);
  expect(moves).toEqual([
    ['navigate', 'AppointmentStep5'],
    ['navigate', 'AppointmentStep5'],
  ]);
  expect(booking()).toEqual({
    item_1: 'appointment-me',
    item_2: unknown,
    item_4: 'SELFPAY',
    otherPatient: { id: 7, firstname: 'Mana' },
  });
});

test('a list that does not come can be asked for again', async () => {
  accounts.mockResolvedValueOnce({ success: false, status: 500 });
  const step = await open();
  expect(step.current).toMatchObject({ hasFailed: true, isEmpty: false, known: [] });
  await act(async () => step.current.reload());
  expect(step.current).toMatchObject({ hasFailed: false, known: [own] });
});
