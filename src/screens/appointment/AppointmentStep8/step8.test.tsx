import { act } from '@testing-library/react-native';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment } from '@/services/types/appointment';
import { store } from '@/store';
import { type AppointmentSteps, getSteps, resetAllAppointmentStep, setSteps } from '@/store/appointment';
import { getForceAppointment, setIsForceAppointment } from '@/store/appointmentNews';
import { modalResult } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useMovedAppointment } from './useMovedAppointment';
import { useNewAppointment } from './useNewAppointment';

jest.mock('@/services/appointmentService', () => ({
  appointmentService: {
    CREATE_APPOINTMENT: jest.fn(),
    CHANGE_APPOINTMENT: jest.fn(),
    GET_MY_APPOINTMENTS: jest.fn(),
    GET_PATIENT_APPOINTMENTS: jest.fn(),
  },
}));

const { CREATE_APPOINTMENT, CHANGE_APPOINTMENT, GET_MY_APPOINTMENTS, GET_PATIENT_APPOINTMENTS } =
  jest.mocked(appointmentService);
const steps: AppointmentSteps = { item_2: { key: 'sv1', group: 'sv', patient: { id: 9 } }, item_5: { id: 11 } };
const mother = { id: 501, patient: { id: 32 } };
const DAY = '2025-03-04';
const nine = { id: 900, time_from: '09:00' };
const ten = { id: 1000, time_from: '10:00' };
/** As the hospital lists it. */
const at = (time: string, others: Partial<Appointment> = {}): Appointment => ({
  appointment_id: 77,
  patient_id: 9,
  clinic: { id: 11 },
  appointment_at: `${DAY}T${time}:00+07:00`,
  ...others,
});
const lost = { success: false, error: 'Network Error' } as const;
const found = (...data: Appointment[]) => ({ success: true as const, data });

const openBooking = (record: AppointmentSteps = {}) => {
  act(() => void store.dispatch(setSteps({ ...steps, ...record })));
  const { result } = renderScreenHook(useNewAppointment);
  return (slot = nine) => act(() => result.current.confirm(DAY, slot));
};

beforeEach(() => {
  jest.resetAllMocks();
  act(() => void store.dispatch(resetAllAppointmentStep()));
});

test('a booking for a family member ends on the details, as the member’s; two presses book once', async () => {
  CREATE_APPOINTMENT.mockResolvedValue({ success: true, data: { id: 77 } });
  act(() => void store.dispatch(setSteps({ ...steps, selectMember: mother })));
  const { result } = renderScreenHook(useNewAppointment);
  const { confirm } = result.current;
  await act(async () => void (await Promise.all([confirm(DAY, nine), confirm(DAY, nine)])));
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
  await openBooking()();
  expect(modalResult(store.getState()).des).toBe('appointment.createAppointment.status.patientNotFound');
  expect(getSteps(store.getState())).toEqual(steps);
  expect(moves).toEqual([]);
});

test.each([
  ['no answer came', lost],
  ['the server was in trouble', { success: false, status: 502 } as const],
])('a booking that stands at the hospital although %s is not made again', async (_, reply) => {
  CREATE_APPOINTMENT.mockResolvedValue(reply);
  GET_MY_APPOINTMENTS.mockResolvedValue(
    found(
      at('09:00', { appointment_id: 1, clinic: { id: 12 } }),
      at('09:00', { status: { key: 'CANCELLED' } }),
      at('09:00', { appointment_id: 78 }),
    ),
  );
  await openBooking()();
  expect(GET_MY_APPOINTMENTS).toHaveBeenCalledWith({ force: true });
  expect(moves).toEqual([['reset', 'YourAppointment', { appointment_id: 78, isCreateAppointment: true }]]);
});

test('nor is a family member’s, which stands among the member’s appointments', async () => {
  CREATE_APPOINTMENT.mockResolvedValue(lost);
  GET_PATIENT_APPOINTMENTS.mockResolvedValue(found(at('09:00', { patient_id: 32 })));
  await openBooking({ selectMember: mother })();
  expect(GET_PATIENT_APPOINTMENTS).toHaveBeenCalledWith(32, { force: true, member_id: 501 });
  expect(CREATE_APPOINTMENT).toHaveBeenCalledTimes(1);
  expect(moves).toMatchObject([['reset', 'YourAppointment', { appointment_id: 77, member_id: 501, patient_id: 32 }]]);
});

test('whoever tries again after a lost answer gets the appointment that is there by now', async () => {
  CREATE_APPOINTMENT.mockResolvedValue(lost);
  GET_MY_APPOINTMENTS.mockResolvedValue(lost);
  const confirm = openBooking();
  await confirm();
  expect(modalResult(store.getState()).title).toBe('appointment.createAppointment.status.unsure');
  // While nobody can look, nothing goes out a second time.
  await confirm();
  expect(CREATE_APPOINTMENT).toHaveBeenCalledTimes(1);

  GET_MY_APPOINTMENTS.mockResolvedValue(found(at('09:00')));
  await confirm(ten);
  expect(CREATE_APPOINTMENT).toHaveBeenCalledTimes(1);
  expect(moves).toEqual([['reset', 'YourAppointment', { appointment_id: 77, isCreateAppointment: true }]]);
  expect(modalResult(store.getState()).title).toBe('appointment.createAppointment.status.earlier');

  CREATE_APPOINTMENT.mockResolvedValue({ success: true, data: { id: 79 } });
  await openBooking()(ten);
  expect(CREATE_APPOINTMENT).toHaveBeenCalledTimes(2);
});

describe('an appointment that is moved', () => {
  const change: AppointmentSteps = { ...steps, appointmentID: 70, patientID: 9 };
  const moved = jest.fn();
  const move = async () => {
    act(() => void store.dispatch(setSteps(change)));
    const { result } = renderScreenHook(useMovedAppointment, {}, 501);
    await act(() => result.current.confirm(DAY, nine));
  };

  beforeEach(() => Event.on('UPDATE_APPOINTMENT_ID', moved));
  afterEach(() => Event.off('UPDATE_APPOINTMENT_ID', moved));

  test('may go by another id', async () => {
    CHANGE_APPOINTMENT.mockResolvedValue({ success: true, data: { id: 78 } });
    await move();
    expect(CHANGE_APPOINTMENT.mock.calls).toEqual([[9, 70, { date: DAY, time_slot_id: 900, member_id: 501 }]]);
    expect(moved.mock.calls).toEqual([[78]]);
    expect(getForceAppointment(store.getState())).toBe(true);
    expect(moves).toEqual([['goBack']]);
  });

  test('is not said to have failed when only the answer was lost', async () => {
    CHANGE_APPOINTMENT.mockResolvedValue(lost);
    GET_MY_APPOINTMENTS.mockResolvedValue(found(at('09:00', { appointment_id: 78 })));
    act(() => void store.dispatch(setIsForceAppointment(false)));
    await move();
    expect(modalResult(store.getState()).title).toBe('appointment.editThisAppointment.status.success');
    expect(moved.mock.calls).toEqual([[78]]);
    expect(getForceAppointment(store.getState())).toBe(true);
  });

  test('stays as it was when the hospital refuses', async () => {
    CHANGE_APPOINTMENT.mockResolvedValue({ success: false, status: 400, data: {} });
    await move();
    expect(modalResult(store.getState()).title).toBe('appointment.editThisAppointment.status.fail');
    expect(moved).not.toHaveBeenCalled();
  });
});
