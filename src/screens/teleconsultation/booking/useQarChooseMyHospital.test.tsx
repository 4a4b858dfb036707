/*
 * Runs the hook of the hospital picker with the location and the service call replaced, and checks
 * what it returns and what reaches the store, the listeners and the navigation. Before each test a
 * position is found and the answer has two groups; a test that needs something else overrides only
 * the next call.
 */
import { act, waitFor } from '@testing-library/react-native';
import { getLocation } from '@/platform/location';
import { ombrixService } from '@/services/ombrixService';
import { store } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { useQarChooseMyHospital } from './useQarChooseMyHospital';

jest.mock('@/platform/location', () => ({ getLocation: jest.fn() }));

const locate = jest.mocked(getLocation);
const hospitals = jest.spyOn(ombrixService, 'GET_ACCOUNT_GROUP_HOSPITAL');

const position = { latitude: 13.7, longitude: 100.5 };
/**
 * stray belongs to group 3, which the answer does not name among its groups, so it must not turn
 * up in either list.
 */
const [near, far, stray] = [
  { id: 101, account_group_id: 1 },
  { id: 201, account_group_id: 2 },
  { id: 301, account_group_id: 3 },
];

/**
 * Waits for the first answer, since until then the list is empty whatever the service sends.
 */
const open = async () => {
  const { result } = renderScreenHook(useQarChooseMyHospital);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
};

beforeEach(() => {
  // Clears the recorded calls, without which not.toHaveBeenCalled would see those of an earlier
  // test.
  jest.clearAllMocks();
  locate.mockResolvedValue({ outcome: 'done', position });
  hospitals.mockResolvedValue({
    success: true,
    data: { account_groups: [{ id: 1 }, { id: 2 }], accounts: [near, far, stray] },
  });
});

test('the pressed hospital settles the site before the booking goes on, and keeps what was chosen', async () => {
  const earlier = {
    hospital: false,
    clinic: 7,
    symptom_1: false,
    symptom_2: false,
    treatmentType: 'SELF_PAY',
  } as const;
  store.dispatch(setCallingStep(earlier));
  const picker = await open();
  expect(hospitals).toHaveBeenCalledWith('sbg', position);
  expect(picker.current.hospitals).toEqual([near]);
  act(() => picker.current.setGroup(2));
  expect(picker.current.hospitals).toEqual([far]);

  const asked: unknown[] = [];
  // Notes the hospital in the store at the moment of the event: false here and far afterwards
  // prove that the event goes out before the store changes.
  const listen = (id: unknown) => asked.push([id, callingState(store.getState()).hospital]);
  Event.on('GET_SITE_CONFIG', listen);
  act(() => picker.current.handlePressHospital(far));
  Event.off('GET_SITE_CONFIG', listen);
  expect(asked).toEqual([[201, false]]);
  expect(callingState(store.getState())).toEqual({ ...earlier, hospital: far });
  expect(moves).toEqual([['navigate', 'RightsTreatment']]);
});

test('without a position nothing is asked for, until the person tries again', async () => {
  // Only the first call is denied; the retry gets the position from beforeEach.
  locate.mockResolvedValueOnce({ outcome: 'denied' });
  const picker = await open();
  expect(picker.current.failure).toBe('denied');
  expect(hospitals).not.toHaveBeenCalled();
  await act(async () => picker.current.retry());
  expect(picker.current).toMatchObject({ failure: undefined, hospitals: [near] });
});

test('an answer without hospitals is a failure, not an empty list', async () => {
  // The reply succeeds but lacks accounts, and that alone makes it a failure.
  hospitals.mockResolvedValueOnce({ success: true, data: { account_groups: [{ id: 1 }] } });
  expect((await open()).current.failure).toBe('refused');
});
