import { act } from '@testing-library/react-native';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { AssessmentResult } from '@/services/types/assessment';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { useHealthAssessmentResults } from './useHealthAssessmentResults';

jest.mock('@/services/healthAssessmentService', () => ({
  healthAssessmentService: {
    CREATE_ASSESSMENT: jest.fn(),
    GET_MY_ASSESSMENT_BY_ID: jest.fn(),
    GET_HISTORY_ASSESSMENT_BY_PATIENT_ID: jest.fn(),
  },
}));
const create = healthAssessmentService.CREATE_ASSESSMENT as jest.Mock;
const history = healthAssessmentService.GET_HISTORY_ASSESSMENT_BY_PATIENT_ID as jest.Mock;
const get = healthAssessmentService.GET_MY_ASSESSMENT_BY_ID as jest.Mock;

const hospital = { key: 'sv1', group: 'sv' as const };
const clinic = { id: 7, is_active: true };
const result: AssessmentResult = { id: 5, assessment_id: 3, target: 'general', clinic };

const open = async (params: object = { itemHistory: 5 }) => {
  const { result: screen } = renderScreenHook(useHealthAssessmentResults, params);
  await act(async () => {});
  return screen;
};

beforeEach(() => {
  jest.resetAllMocks();
  get.mockResolvedValue({ success: true, data: result });
  store.dispatch(setCurrentHospital(hospital));
  store.dispatch(setSteps({ item_2: { key: 'bm1', group: 'bm' }, selectMember: { id: 9 }, item_9: 'cough' }));
});

test('answers are sent once, even when their result has to be asked for again', async () => {
  const params = { assessment: { id: 3, questions: [{ id: 1, no: 1, answers: [{ id: 10, check: true }] }] } };
  history.mockResolvedValue({ success: true, data: [{ id: 4, assessment_id: 3, created_at: '2024-01-01T10:00:00Z' }] });
  create.mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true, data: { id: 5 } });
  get.mockResolvedValueOnce({ success: false });
  const screen = await open(params);
  expect(screen.current).toMatchObject({ hasFailed: true, canLeave: true });
  await act(() => screen.current.reload());
  await act(() => screen.current.reload());
  expect(create.mock.calls).toEqual(Array(2).fill([{ assessment_id: 3, answers: [{ id: 10 }] }]));
  expect(get.mock.calls).toEqual([[5], [5]]);
  expect(screen.current).toMatchObject({ hasFailed: false, result: { id: 5 } });
});

test('after a lost answer nobody reads the result of earlier answers', async () => {
  const earlier = { id: 4, assessment_id: 3, created_at: new Date().toISOString() };
  const params = { assessment: { id: 3, questions: [{ id: 1, no: 1, answers: [{ id: 11, check: true }] }] } };
  history.mockResolvedValue({ success: true, data: [earlier] });
  create.mockResolvedValue({ success: false });
  const screen = await open(params);
  expect(screen.current).toMatchObject({ hasFailed: true, result: undefined });
  expect(history.mock.calls).toEqual([[{ account_key: 'sv1' }], [{ account_key: 'sv1' }]]);

  // These had arrived all the same.
  history.mockResolvedValue({ success: true, data: [{ id: 5, assessment_id: 3 }, earlier] });
  await act(() => screen.current.reload());
  expect(create).toHaveBeenCalledTimes(1);
  expect(get.mock.calls).toEqual([[5]]);
});

const HOME = { canLeave: true, canBook: false, canGoOn: false, again: undefined, selectClinicAgain: undefined };
const BOOKING = { ...HOME, canLeave: false, selectClinicAgain: expect.any(Function) };
test.each([
  ['from home', false, {}, { ...HOME, canBook: true, again: expect.any(Function) }],
  [
    'from home, a closed clinic',
    false,
    { clinic: { id: 7, is_active: false } },
    { ...HOME, again: expect.any(Function) },
  ],
  ['from home, no clinic', false, { clinic: null }, HOME],
  ['from home, asked for by a booking', false, { target: 'appointment' }, { ...HOME, canBook: true }],
  ['within a booking', true, {}, { ...BOOKING, canGoOn: true }],
  ['within a booking, no clinic', true, { clinic: null }, BOOKING],
])('what a result offers %s', async (_, isBooking, change, expected) => {
  store.dispatch(setSteps({ appointment_to_assessment: isBooking }));
  get.mockResolvedValue({ success: true, data: { ...result, ...change } });
  expect((await open()).current).toMatchObject(expected);
  expect(create).not.toHaveBeenCalled();
});

test('a booking goes on with the clinic; a new one takes nothing over from an abandoned one', async () => {
  store.dispatch(setSteps({ ...getSteps(store.getState()), appointment_to_assessment: true }));
  const before = getSteps(store.getState());
  act((await open()).current.handleStackToAppointment);
  expect(getSteps(store.getState())).toEqual({ ...before, item_4: 'SELFPAY', item_5: clinic, item_6: clinic });
  expect(moves.at(-1)).toEqual(['navigate', 'AppointmentStep7']);

  get.mockResolvedValue({ success: true, data: { ...result, clinic: null } });
  const withoutClinic = await open();
  expect(withoutClinic.current.canGoOn).toBe(true);
  act(withoutClinic.current.handleStackToAppointment);
  expect(getSteps(store.getState())).toMatchObject({ item_5: clinic, item_6: clinic });
  expect(moves.at(-1)).toEqual(['navigate', 'AppointmentStep7']);

  get.mockResolvedValue({ success: true, data: result });
  store.dispatch(setSteps({ ...before, appointment_to_assessment: false }));
  act((await open()).current.handleStackToAppointment);
  expect(getSteps(store.getState())).toEqual({
    item_2: hospital,
    item_4: 'SELFPAY',
    item_5: clinic,
    type: 'healthAssessment',
  });
  expect(moves.at(-1)).toEqual(['navigate', 'SearchClinicAppointment']);
});
