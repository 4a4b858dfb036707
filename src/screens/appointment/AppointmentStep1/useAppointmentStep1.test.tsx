import { act } from '@testing-library/react-native';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { getForceAppointment, setIsForceAppointment } from '@/store/appointmentNews';
import { modalError, modalMember, resetAllModal } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { type ForWhom, useAppointmentStep1 } from './useAppointmentStep1';

const members = jest.spyOn(familyService, 'GET_MY_MEMBERS_LIST');
const opened = jest.fn();

const choose = async (forWhom: ForWhom) => {
  const { result } = renderScreenHook(useAppointmentStep1);
  await act(async () => result.current.choose(forWhom));
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  Event.off('OPEN_FAMILY_BOTTOMSHEET');
  Event.on('OPEN_FAMILY_BOTTOMSHEET', opened);
});

test('a booking begins anew; the lists of appointments stay out of date', async () => {
  store.dispatch(setSteps({ item_4: 'SSO', otherPatient: { id: 1 }, appointment_to_assessment: true }));
  store.dispatch(setIsForceAppointment(true));
  await choose('appointment-me');
  expect(getSteps(store.getState())).toMatchObject({ item_1: 'appointment-me', item_4: '' });
  expect(getSteps(store.getState()).otherPatient).toBeUndefined();
  expect(getForceAppointment(store.getState())).toBe(true);
  expect(getSteps(store.getState()).appointment_to_assessment).toBeUndefined();
  expect(moves).toEqual([['navigate', 'AppointmentStep2']]);
});

test('the family is asked for before its sheet opens, and a failure is told', async () => {
  members.mockResolvedValue({ success: true, data: [{ id: 5 }] });
  await choose('appointment-family');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(modalMember(store.getState())).toMatchObject({ isOpen: true, memberList: [{ id: 5 }] });

  members.mockResolvedValue({ success: false, status: 500 });
  await choose('appointment-family');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(modalMember(store.getState())).toMatchObject({ isOpen: false, memberList: '' });
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([]);
});
