import { act } from '@testing-library/react-native';
import { accountService } from '@/services/accountService';
import { ImageResultsService } from '@/services/ImageResultsService';
import type { HospitalAccount } from '@/services/types/core';
import type { ImageRequest } from '@/services/types/health';
import { store } from '@/store';
import { modalError, modalLoading, modalResult, resetAllModal } from '@/store/modal';
import { getMyImageStep, getMyImageTracking, setMyImageStep, setMyImageTracking } from '@/store/myImage';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { useImaging } from '../useImaging';
import { useCopyRequest } from './useCopyRequest';
import { useSelectHospital } from './useSelectHospital';

const show = async <Result,>(hook: () => Result) => {
  const { result } = renderScreenHook(hook);
  await act(async () => undefined);
  return result;
};

const account = (key: string, validated_at?: string): HospitalAccount => ({
  key,
  group: key.slice(0, 2) as HospitalAccount['group'],
  patient: { id: Number(key.slice(2)), validated_at },
});
const [proven, unproven, other] = [account('sv1', '2024-01-01'), account('sv2'), account('bm3', '2024-01-01')];

const current = jest.spyOn(ImageResultsService, 'GET_MY_CURRENT_IMAGE_REQUEST');
const post = jest.spyOn(ImageResultsService, 'POST_REQUEST_CD');

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(setCurrentHospital(proven));
});

test.each<[string, ImageRequest | null, boolean]>([
  ['none', null, true],
  ['one under way', { created_at: '2026-01-01', allocate_at: '2026-01-02' }, false],
  ['a delivered one', { created_at: '2026-01-01', success_at: '2026-01-02' }, true],
  ['a cancelled one', { created_at: '2026-01-01', cancelled_at: '2026-01-02' }, true],
  ['a failed one', { created_at: '2026-01-01', fail_at: '2026-01-02' }, true],
])('with %s, another copy can be asked for: %#', async (_, data, isPossible) => {
  current.mockResolvedValue({ success: true, data });
  store.dispatch(setMyImageStep({ step_1: { vn: 'a result seen before' } }));
  const closeSheet = jest.fn();
  const imaging = await show(() => useImaging(closeSheet));
  act(() => imaging.current.handleSendRequestByAddress());
  expect(moves).toEqual(isPossible ? [['navigate', 'SelectHospital']] : []);
  expect(closeSheet).toHaveBeenCalledTimes(isPossible ? 1 : 0);
  expect(modalResult(store.getState()).isOpen).toBe(!isPossible);
  expect(getMyImageStep(store.getState()).step_1).toEqual(isPossible ? 'Address' : { vn: 'a result seen before' });
});

test.each([
  ['email', 'XrayEmailRequestForm'],
  ['Address', 'InputAddress'],
])('a copy by "%s" from the hospital chosen last goes on to %s', async (step_1, route) => {
  jest
    .spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT')
    .mockResolvedValue({ success: true, data: [proven, unproven, other] });
  store.dispatch(setMyImageStep({ step_1 }));
  store.dispatch(setMyImageTracking({ type: 'cd' }));
  const screen = await show(useSelectHospital);
  expect(screen.current.accountsOf('sv')).toEqual([proven]);
  act(() => screen.current.choose(proven));
  act(() => screen.current.choose(other));
  act(() => screen.current.selectHospital());
  expect(getMyImageStep(store.getState())).toMatchObject({ step_1, step_2: other });
  expect(getMyImageTracking(store.getState())).toBe(false);
  expect(moves).toEqual([['push', route]]);
});

test('an answer without hospitals does not keep the person waiting for ever', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT').mockResolvedValue({ success: true } as never);
  const screen = await show(useSelectHospital);
  expect(screen.current).toMatchObject({ isLoaded: false, hasFailed: true });
  expect(modalLoading(store.getState())).toBe(false);
});

test('a refusal is told, and why', async () => {
  store.dispatch(setMyImageStep({ step_1: 'email', step_2: other }));
  const request = await show(useCopyRequest);
  const ask = () => act(() => request.current({ type: 'email', email: 'a@b.co' }));

  post.mockResolvedValueOnce({ success: false, data: { error_code: 'REQUEST_BEING_PROCESSED' } } as never);
  expect(await ask()).toBe(false);
  expect(modalError(store.getState()).title).toBe('common.error.request_being_processed');

  post.mockResolvedValueOnce({ success: true, data: {} });
  expect(await ask()).toBe(true);
  expect(post).toHaveBeenLastCalledWith(3, { type: 'email', email: 'a@b.co' });
});
