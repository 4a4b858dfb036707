import { act } from '@testing-library/react-native';
import type { MemberChoice } from '@/services/types/family';
import { ImageResultsService } from '@/services/ImageResultsService';
import { MyHealthService } from '@/services/MyHealthService';
import type { HospitalAccount } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalLoading, resetAllModal } from '@/store/modal';
import { getMyImageStep, getMyImageTracking, resetImageStep, setMyImageStep } from '@/store/myImage';
import { setCurrentHospital } from '@/store/userHospitals';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { imageAddress } from './imageAddress';
import { useXrayResult } from './useXrayResult';
import { useXrayResultDetail } from './useXrayResultDetail';

const show = async <Result,>(hook: () => Result, member: MemberChoice = '') => {
  const { result } = renderScreenHook(hook, { member });
  await act(async () => undefined);
  return result;
};

const hospital: HospitalAccount = { key: 'sv1', group: 'sv', patient: { id: 1 } };
const member = (isAllow: boolean): MemberChoice => ({ id: 50, patient: { id: 7 }, isAllow });
const study = { accession_no: 'A1', can_view: true };

const images = jest.spyOn(MyHealthService, 'GET_IMAGE_BY_ACCESSION_NO');
const results = jest.spyOn(MyHealthService, 'GET_XRAY_BY_PATIENT_ID');
const copies = jest.spyOn(ImageResultsService, 'GET_MY_CURRENT_IMAGE_REQUEST');

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(resetImageStep());
  store.dispatch(setCurrentHospital(hospital));
  results.mockResolvedValue({ success: true, data: [{ vn: '1' }] });
  copies.mockResolvedValue({ success: true, data: { type: 'cd' } });
});

test('the images of another study never stand for those that could not be loaded', async () => {
  store.dispatch(setMyImageStep({ step_2: study, step_3: ['other.png'], memberId: 50 }));
  images.mockResolvedValue({ success: false, status: 500 });
  const detail = await show(useXrayResultDetail);
  expect(modalError(store.getState()).isOpen).toBe(true);
  await act(() => detail.current.viewImages());
  expect(moves).toEqual([]);

  images.mockResolvedValue({ success: true, data: ['own.png'] });
  await act(() => detail.current.viewImages());
  expect(moves).toContainEqual(['navigate', 'XrayImage']);
  // Nor does the member of an earlier study stay with it.
  expect(getMyImageStep(store.getState())).toEqual({ step_2: study, step_3: ['own.png'], memberId: undefined });
  expect(images).toHaveBeenLastCalledWith(1, 'A1', undefined);
});

test('a member’s images are asked for in the member’s name; too many are not asked for at all', async () => {
  images.mockResolvedValue({ success: true, data: ['a.png'] });
  store.dispatch(setMyImageStep({ step_2: study }));
  const detail = await show(useXrayResultDetail, member(true));
  await act(() => detail.current.viewImages());
  expect(images.mock.calls).toEqual([[7, 'A1', { member_id: 50 }]]);
  expect(getMyImageStep(store.getState())).toMatchObject({ step_3: ['a.png'], memberId: 50 });

  await act(async () => void store.dispatch(setMyImageStep({ step_2: { ...study, can_view: false } })));
  expect(detail.current.canView).toBe(false);
  expect(images).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://h.example/1.png', 50, 'https://h.example/1.png?member_id=50'],
  ['https://h.example/1.png?key=x', 50, 'https://h.example/1.png?key=x&member_id=50'],
  ['https://h.example/1.png', undefined, 'https://h.example/1.png'],
])('%s for member %s', (address, id, expected) => expect(imageAddress(address, id)).toBe(expected));

test('the user’s own list comes with the latest request for a copy, a member’s without', async () => {
  const own = await show(useXrayResult);
  expect(own.current).toMatchObject({ results: { list: [{ vn: '1' }] }, copyRequest: { type: 'cd' } });
  expect(getMyImageTracking(store.getState())).toEqual({ type: 'cd' });

  const theirs = await show(useXrayResult, member(true));
  expect(theirs.current.copyRequest).toBeUndefined();
  expect(results).toHaveBeenLastCalledWith(7, { member_id: 50 });
});

test('the results wait for the request above them, and the person sees that they do', async () => {
  let answer = (_: Awaited<ReturnType<typeof ImageResultsService.GET_MY_CURRENT_IMAGE_REQUEST>>) => {};
  copies.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const own = await show(useXrayResult);
  expect(own.current.results.isLoading).toBe(true);
  expect(modalLoading(store.getState())).toBe(true);

  await act(async () => answer({ success: false, status: 500 }));
  expect(own.current.results).toMatchObject({ isLoading: false, hasFailed: false, list: [{ vn: '1' }] });
  expect(modalLoading(store.getState())).toBe(false);
  expect(modalError(store.getState()).isOpen).toBe(true);
});

test('nothing is asked for about a member who has not agreed', async () => {
  await show(useXrayResult, member(false));
  expect(results).not.toHaveBeenCalled();
  expect(copies).not.toHaveBeenCalled();
});

test('whoever comes back after a failure finds both, and no word of what had failed', async () => {
  results.mockResolvedValue({ success: false });
  copies.mockResolvedValue({ success: false });
  const own = await show(useXrayResult);
  expect(own.current.results.hasFailed).toBe(true);
  results.mockResolvedValue({ success: true, data: [{ vn: '1' }] });
  copies.mockResolvedValue({ success: true, data: { type: 'cd' } });
  await blur();
  await focus();
  expect(own.current).toMatchObject({ results: { list: [{ vn: '1' }] }, copyRequest: { type: 'cd' } });
  expect(modalError(store.getState()).isOpen).toBe(false);
});
