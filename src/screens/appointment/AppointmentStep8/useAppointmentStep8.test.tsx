import { act } from '@testing-library/react-native';
import { appointmentService } from '@/services/appointmentService';
import { store } from '@/store';
import {
  type AppointmentSteps,
  getForceAppointment,
  getSteps,
  resetAllAppointmentStep,
  setIsForceAppointment,
  setSteps,
} from '@/store/appointment';
import { modalResult } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useAppointmentStep8 } from './useAppointmentStep8';

jest.mock('@/services/appointmentService', () => ({
  appointmentService: { CREATE_APPOINTMENT: jest.fn(), CHANGE_APPOINTMENT: jest.fn() },
}));
jest.mock('./useDayAndTimes', () => ({
  useDayAndTimes: () => ({ day: '2025-03-04', slot: { id: 930 }, times: [], dateTable: [], setSlot: jest.fn() }),
}));

const { CREATE_APPOINTMENT, CHANGE_APPOINTMENT } = jest.mocked(appointmentService);
const steps: AppointmentSteps = { item_2: { key: 'sv1', group: 'sv', patient: { id: 9 } }, item_5: { id: 11 } };
const mother = { id: 501, patient: { id: 32 } };

const open = (params: object | undefined, record: AppointmentSteps) => {
  act(() => void store.dispatch(setSteps({ ...steps, ...record })));
  return renderScreenHook(useAppointmentStep8, params);
};

beforeEach(() => {
  jest.clearAllMocks();
  act(() => void store.dispatch(resetAllAppointmentStep()));
});

test('a booking for a family member ends on the details, as the member’s; two presses book once', async () => {
  CREATE_APPOINTMENT.mockResolvedValue({ success: true, data: { id: 77 } });
  const { result } = open(undefined, { selectMember: mother });
  act(() => void store.dispatch(setIsForceAppointment(true)));
  await act(async () => void (await Promise.all([result.current.confirm(), result.current.confirm()])));
  expect(CREATE_APPOINTMENT.mock.calls).toEqual([[32, expect.objectContaining({ member_id: 501 })]]);
  expect(moves).toEqual([
    [
      'reset',
      'YourAppointment',
      {
        appointment_id: 77,
        isCreateAppointment: true,
        isMemberAppointment: true,
        member_id: 501,
        patient_id: 32,
        detailsMember: mother,
      },
    ],
  ]);
  expect(getSteps(store.getState()).selectMember).toBeUndefined();
  expect(getForceAppointment(store.getState())).toBe(true);
});

test('a refused booking keeps everything that was chosen', async () => {
  CREATE_APPOINTMENT.mockResolvedValue({ success: false, data: { error_code: 'PATIENT_NOT_FOUND' } });
  const { result } = open(undefined, {});
  await act(async () => void (await result.current.confirm()));
  expect(modalResult(store.getState()).des).toBe('appointment.createAppointment.status.patientNotFound');
  expect(getSteps(store.getState())).toEqual(steps);
  expect(moves).toEqual([]);
});

test('an appointment is moved, not booked anew, also after a look at the companies', async () => {
  CHANGE_APPOINTMENT.mockResolvedValue({ success: true, data: { id: 78 } });
  const moved = jest.fn();
  Event.on('UPDATE_APPOINTMENT_ID', moved);
  const { result, reopen } = open({ is_edit_appointment: true, member_id: 501 }, { appointmentID: 70, patientID: 9 });
  // The hospital would not hear of them.
  expect(result.current.openSymptoms).toBeUndefined();
  await reopen({});
  await act(async () => void (await result.current.confirm()));
  Event.off('UPDATE_APPOINTMENT_ID', moved);

  expect(CREATE_APPOINTMENT).not.toHaveBeenCalled();
  expect(CHANGE_APPOINTMENT.mock.calls).toEqual([[9, 70, { date: '2025-03-04', time_slot_id: 930, member_id: 501 }]]);
  expect(moved).toHaveBeenCalledWith(78);
  expect(getForceAppointment(store.getState())).toBe(true);
  expect(moves).toEqual([['goBack']]);
});
