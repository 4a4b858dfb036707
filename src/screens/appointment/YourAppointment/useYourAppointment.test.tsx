import { act } from '@testing-library/react-native';
import { appointmentService } from '@/services/appointmentService';
import { store } from '@/store';
import { getCurrentAppointment, getSteps, setCurrentAppointment } from '@/store/appointment';
import { getForceAppointment } from '@/store/appointmentNews';
import { modalError, modalResult, resetAllModal } from '@/store/modal';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useYourAppointment } from './useYourAppointment';

jest.mock('@/services/appointmentService', () => ({
  appointmentService: {
    GET_MY_APPOINTMENTS_DETAIL_BY_ID: jest.fn(),
    GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID: jest.fn(),
    CONFIRM_APPOINTMENT: jest.fn(),
    CANCEL_APPOINTMENT: jest.fn(),
    GET_CANCEL_REASONS: jest.fn(),
  },
}));

const {
  GET_MY_APPOINTMENTS_DETAIL_BY_ID: load,
  GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID: loadOfMember,
  CONFIRM_APPOINTMENT,
  CANCEL_APPOINTMENT,
} = jest.mocked(appointmentService);
const open = async (params = {}) => {
  const hook = renderScreenHook(useYourAppointment, { appointment_id: 1, isNotificationAppointment: true, ...params });
  await act(async () => {});
  return hook;
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  load.mockImplementation(async (id) => ({
    success: true,
    data: { appointment_id: id, id: 99, patient_id: 9, clinic: { id: 12 }, doctor: { name_th: 'ไม่ระบุ' } },
  }));
});

test('what has just been booked stays in sight when it does not load again, and nothing sounds like a failure', async () => {
  load.mockResolvedValue({ success: false });
  store.dispatch(setCurrentAppointment({ id: 1 }));
  const { result } = await open({ isCreateAppointment: true });
  expect([result.current.record, result.current.loading]).toEqual([{ id: 1 }, false]);
  expect(modalError(store.getState()).isOpen).toBe(false);
});

test('one that the hospital has deleted is no failure, and the way on leads to the others', async () => {
  load.mockResolvedValue({ success: false, status: 404, data: { error_code: 'APPOINTMENT_NOT_FOUND' } });
  const { result } = await open();
  expect(modalError(store.getState()).isOpen).toBe(false);
  expect(getForceAppointment(store.getState())).toBe(true);
  act(() => void (result.current.gone && result.current.gone.onPress()));
  expect(moves).toEqual([['backTo', 'HistoryAppointment', {}]]);
});

test('one that was just booked or moved is not called gone while the hospital cannot find it yet', async () => {
  const missing = { success: false, status: 404, data: { error_code: 'APPOINTMENT_NOT_FOUND' } } as const;
  load.mockResolvedValueOnce(missing);
  store.dispatch(setCurrentAppointment({ id: 1 }));
  const booked = await open({ isCreateAppointment: true });
  expect(booked.result.current).toMatchObject({ record: { id: 1 }, gone: false });
  booked.unmount();

  const { result } = await open();
  act(() => result.current.handleEdit());
  load.mockResolvedValueOnce(missing);
  await act(async () => Event.emit('UPDATE_APPOINTMENT_ID', 2));
  expect(result.current).toMatchObject({ record: false, gone: false, retry: expect.any(Function) });
});

test('moving an appointment begins with what the hospital knows of it', async () => {
  const { result, unmount } = await open();
  act(() => result.current.handleEdit());
  expect(getSteps(store.getState())).toMatchObject({
    item_5: { id: 12 },
    item_7: 'NoneDoctor',
    appointmentID: 1,
  });
  expect(moves).toEqual([['push', 'AppointmentStep8', { is_edit_appointment: true }]]);
  await act(async () => Event.emit('UPDATE_APPOINTMENT_ID', 2));
  expect(getCurrentAppointment(store.getState())).toMatchObject({ appointment_id: 2 });

  unmount();
  expect(getCurrentAppointment(store.getState())).toBe(false);
});

test('one that cannot be looked at again after a change stays open and can be asked for', async () => {
  const { result } = await open();
  load.mockResolvedValueOnce({ success: false });
  await act(async () => Event.emit('UPDATE_APPOINTMENT_ID', 1));
  expect(result.current).toMatchObject({ record: false, loading: false });
  expect(modalError(store.getState()).isOpen).toBe(false);
  await act(async () => result.current.retry?.());
  expect(result.current.record).toMatchObject({ appointment_id: 1 });
});

test('a confirmation that the hospital refuses is told, and the list shows what is true', async () => {
  CONFIRM_APPOINTMENT.mockResolvedValue({ success: false, data: { error_code: 'CONFIRM_APPOINTMENT_FAIL' } });
  const { result } = await open();
  await act(async () => void (await result.current.handleConfirm()));
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([['goBack']]);
  expect(getForceAppointment(store.getState())).toBe(true);
});

test('a family member’s appointment is read, confirmed and cancelled in the member’s name', async () => {
  const data = { appointment_id: 1, id: 99, patient_id: 32, patient_name: 'Mana' };
  loadOfMember.mockResolvedValue({ success: true, data });
  CONFIRM_APPOINTMENT.mockResolvedValue({ success: true, data: {} });
  CANCEL_APPOINTMENT.mockResolvedValue({ success: true, data: {} });
  const { result } = await open({ isMemberAppointment: true, patient_id: 32, member_id: 501 });
  expect(loadOfMember.mock.calls).toEqual([[32, 1, { member_id: 501, force: true }]]);
  await act(async () => void (await result.current.handleConfirm()));
  expect(CONFIRM_APPOINTMENT.mock.calls).toEqual([[32, 1, { member_id: 501 }]]);
  await act(async () => void (await result.current.cancelAppointment({ cancel_reason_key: 'busy' })));
  expect(CANCEL_APPOINTMENT.mock.calls).toEqual([[32, 1, { cancel_reason_key: 'busy', member_id: 501 }]]);
  expect(modalResult(store.getState()).des).toMatch(/ · Mana\n/);
});

test('from the card of a member’s visit the list of that member opens', async () => {
  const { result } = await open({ isCardSmartNavigation: true, member_id: 501 });
  act(() => result.current.openHistory());
  expect(moves.at(-1)).toEqual([
    expect.any(String),
    'HistoryAppointment',
    { isMemberAppointment: true, detailsMember: expect.objectContaining({ id: 501, patient: { id: 9 } }) },
  ]);
});

test.each([
  [true, 'success'],
  [false, 'fail'],
])('a cancellation whose success is %s is told as a %s', async (success, type) => {
  CANCEL_APPOINTMENT.mockResolvedValue(success ? { success, data: {} } : { success, status: 400 });
  // Social security names no clinic.
  load.mockResolvedValue({ success: true, data: { appointment_id: 1, appointment_at: '2026-12-28T03:30:00Z' } });
  const { result } = await open();
  await act(async () => void (await result.current.cancelAppointment({ cancel_reason_key: 'busy' })));
  expect(modalResult(store.getState())).toMatchObject({ isOpen: true, type, title: expect.stringMatching(`${type}$`) });
  expect(modalResult(store.getState()).des).toMatch(/^28 .* 10:30\n/);
  expect(getForceAppointment(store.getState())).toBe(true);
});

test('the question why to cancel goes when another appointment comes, and with one that is deleted', async () => {
  const { result } = await open();
  const [present, close] = [jest.fn(), jest.fn()];
  result.current.cancelSheet.current = { present, close };
  await act(async () => Event.emit('UPDATE_APPOINTMENT_ID', 2));
  expect(close).toHaveBeenCalled();

  close.mockClear();
  load.mockResolvedValue({ success: false, status: 404, data: { error_code: 'APPOINTMENT_NOT_FOUND' } });
  let answer = (_: { success: true; data: [] }) => {};
  jest.mocked(appointmentService).GET_CANCEL_REASONS.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  act(() => void result.current.handleCancel());
  await blur();
  await focus();
  expect(close).toHaveBeenCalled();
  // Nor does it come after that.
  await act(async () => answer({ success: true, data: [] }));
  expect(present).not.toHaveBeenCalled();
});
