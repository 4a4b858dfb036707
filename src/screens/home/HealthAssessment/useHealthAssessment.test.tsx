import { act } from '@testing-library/react-native';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { modalError, modalLoading } from '@/store/modal';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreenHook } from '@/testing/screen';
import { useHealthAssessment } from './useHealthAssessment';

jest.mock('@/services/healthAssessmentService', () => ({
  healthAssessmentService: {
    GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY: jest.fn(),
    GET_HISTORY_ASSESSMENT_BY_PATIENT_ID: jest.fn(),
  },
}));
const offered = healthAssessmentService.GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY as jest.Mock;
const answered = healthAssessmentService.GET_HISTORY_ASSESSMENT_BY_PATIENT_ID as jest.Mock;

const list = (id: number) => ({ success: true, data: [{ id }] });
const stayAt = (key: string) => act(async () => void store.dispatch(setCurrentHospital({ key, group: 'sv' })));

const open = async () => {
  const { result } = renderScreenHook(useHealthAssessment);
  await act(async () => {});
  return result;
};
type Screen = Awaited<ReturnType<typeof open>>;
const search = async (screen: Screen, text: string) => {
  act(() => screen.current.setSearch(text));
  await act(async () => void jest.advanceTimersByTime(1300));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  offered.mockResolvedValue(list(1));
  answered.mockResolvedValue(list(8));
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv' }));
});
afterEach(() => jest.useRealTimers());

test('both lists belong to the hospital, and a search outlives a change of it', async () => {
  store.dispatch(setSteps({ appointment_to_assessment: true }));
  const screen = await open();
  expect(screen.current).toMatchObject({ offered: { items: [{ id: 1 }] }, answered: { items: [{ id: 8 }] } });
  expect(getSteps(store.getState()).appointment_to_assessment).toBe(false);

  await search(screen, 'heart ');
  await stayAt('sv2');
  await search(screen, '');
  const general = { target: 'general', lang: 'th' };
  expect(offered.mock.calls).toEqual([
    ['sv1', general],
    ['sv1', { ...general, keyword: 'heart' }],
    ['sv2', { ...general, keyword: 'heart' }],
    ['sv2', general],
  ]);
  expect(answered.mock.calls).toEqual([[{ account_key: 'sv1' }], [{ account_key: 'sv2' }]]);
});

test('a slow answer never replaces a later one', async () => {
  const screen = await open();
  let answerLate = (_: unknown) => {};
  offered.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValueOnce(list(3));
  await search(screen, 'a');
  await search(screen, 'ab');
  await act(async () => answerLate(list(2)));
  expect(screen.current.offered.items).toEqual([{ id: 3 }]);
});

test('a failure is told by the list alone, and is no empty list', async () => {
  offered.mockResolvedValue({ success: false });
  const screen = await open();
  expect(screen.current.offered).toEqual({ hasFailed: true });
  expect(screen.current.answered.items).toHaveLength(1);
  expect(modalError(store.getState()).isOpen).toBe(false);
  expect(modalLoading(store.getState())).toBe(false);
});
