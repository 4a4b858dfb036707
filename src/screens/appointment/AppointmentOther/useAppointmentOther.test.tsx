import { act } from '@testing-library/react-native';
import { myPatients, patientService } from '@/services/patientService';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { modalError } from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { useAppointmentOther } from './useAppointmentOther';

jest.mock('@/services/patientService', () => ({
  patientService: { ADD_MY_PATIENT: jest.fn() },
  myPatients: jest.fn(),
}));
const create = patientService.ADD_MY_PATIENT as jest.Mock;

const person = {
  cid: '1100500123451',
  mobile_no: '0812345678',
  firstname: 'Mana',
  lastname: 'Rakrian',
  birth_date: '1990-10-08',
};
const item_2 = { key: 'bm1', group: 'bm' as const };

test('the other person gets one record at the hospital, and the booking goes on for it', async () => {
  store.dispatch(setSteps({ item_1: 'appointment-another', item_2 }));
  store.dispatch(setUser({ profile: { firstname: 'Somsri', lastname: 'Meesuk' }, patients: [{ id: 1 }] }));
  const { result: form } = renderScreenHook(useAppointmentOther);
  const save = () => act(() => form.current.save());

  act(() => form.current.change({ ...person, cid: '110050012345', mobile_no: '081234567' }));
  expect(form.current.isComplete).toBe(true);
  await save();
  expect(form.current.errors).toEqual({ cid: 'login.plsEnterCid', mobile_no: 'app.phoneToCall' });
  expect(create).not.toHaveBeenCalled();

  act(() => form.current.change(person));
  expect(form.current.errors).toEqual({});
  // After a lost answer: a record of the same name elsewhere is not the one.
  create.mockResolvedValueOnce({ success: false });
  const elsewhere = { id: 5, ...person, account: { key: 'sv1', group: 'sv' as const } };
  jest.mocked(myPatients).mockResolvedValue({ success: true, data: [elsewhere] });
  await save();
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([]);

  const { firstname, lastname } = person;
  create.mockResolvedValue({ success: true, data: { id: 77, firstname, lastname, hn: '' } });
  await save();
  await save();
  expect(create).toHaveBeenCalledTimes(2);
  expect(create).toHaveBeenLastCalledWith({
    ...person,
    gender: 'male',
    preferred_language: 'th',
    account_key: 'bm1',
  });
  expect(getSteps(store.getState())).toEqual({
    item_1: 'appointment-another',
    item_2,
    item_4: 'SELFPAY',
    otherPatient: { id: 77, firstname, lastname, mobile_no: person.mobile_no },
  });
  expect(moves).toEqual([
    ['navigate', 'AppointmentStep5'],
    ['navigate', 'AppointmentStep5'],
  ]);

  // It doesn't pass for the user's own, whatever the network does now.
  expect(userState(store.getState()).user).toMatchObject({ patients: [{ id: 1 }], others: [{ id: 77 }] });

  act(() => form.current.change({ mobile_no: '0899999999' }));
  await save();
  expect(create).toHaveBeenCalledTimes(3);
});
