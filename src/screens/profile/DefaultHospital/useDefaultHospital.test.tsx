import { act } from '@testing-library/react-native';
import { patientService } from '@/services/patientService';
import type { HospitalAccount, Patient } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalResult } from '@/store/modal';
import { setUser } from '@/store/user';
import { selectCurrentHospital, setCurrentHospital, setHospitalList } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { useDefaultHospital } from './useDefaultHospital';

const account = (key: string): HospitalAccount => ({ key, group: 'sv' });
const patient = (id: number, is_default = false): Patient => ({ id, is_default, account: account(`hospital${id}`) });
const patch = jest.spyOn(patientService, 'UPDATE_MY_PATIENT');

const open = (patients?: Patient[]) => {
  store.dispatch(setUser({ uuid: 'u', patients }));
  return renderScreenHook(useDefaultHospital).result;
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setCurrentHospital(account('before')));
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: false });
});

test.each([
  ['the default one', [patient(1), patient(2, true)], 2],
  ['the first where none is the default', [patient(1), patient(2)], 1],
  ['none without a hospital', [{ id: 1 }], undefined],
  ['none without a record', undefined, undefined],
])('the screen opens with %s', (_, patients, id) => {
  expect(open(patients).current.selected?.patient_id).toBe(id);
});

test('a choice stays when the record comes late, or anew', () => {
  const screen = open([patient(1, true), patient(2)]);
  act(() => screen.current.handleSelectedItem(screen.current.entries[1]));
  act(() => void store.dispatch(setUser({ uuid: 'u', patients: [patient(1, true), patient(2)] })));
  expect(screen.current.selected?.patient_id).toBe(2);
});

test('the chosen hospital is the current one at once, with what is known of the patient there', async () => {
  store.dispatch(setHospitalList([{ ...account('hospital2'), patient: { id: 2, is_checkup_disabled: true } }]));
  patch.mockResolvedValue({ success: true, data: patient(2, true) });
  const screen = open([patient(1, true), patient(2)]);
  act(() => screen.current.handleSelectedItem(screen.current.entries[1]));
  await act(async () => screen.current.handleSubmit());
  expect(patch.mock.calls).toEqual([[2, { is_default: true }]]);
  expect(selectCurrentHospital(store.getState())).toMatchObject({
    key: 'hospital2',
    patient: { id: 2, is_checkup_disabled: true },
  });
  expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type: 'success' });
  expect(moves).toEqual([]);
});

test('a refusal leaves the hospital and is told on the screen before', async () => {
  patch.mockResolvedValue({ success: false, status: 400 });
  const screen = open([patient(1)]);
  await act(async () => screen.current.handleSubmit());
  expect(moves).toEqual([['goBack']]);
  expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type: 'fail' });
  expect(selectCurrentHospital(store.getState())).toMatchObject({ key: 'before' });
});
