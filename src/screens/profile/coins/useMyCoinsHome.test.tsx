import { act } from '@testing-library/react-native';
import { dozEdaveService } from '@/services/dozEdaveService';
import type { ApiResult } from '@/services/types/core';
import type { DozEdave } from '@/services/types/home';
import { store } from '@/store';
import { userState } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { blur, focus, renderScreenHook } from '@/testing/screen';
import { useMyCoinsHome } from './useMyCoinsHome';

const points = jest.spyOn(dozEdaveService, 'GET_FIT_POINT');
const pageOf = (access_uri?: string): ApiResult<DozEdave> => ({ success: true, data: { access_uri } });
const visit = (id: number) => store.dispatch(setCurrentHospital({ key: `h${id}`, group: 'sv', patient: { id } }));

const open = async () => {
  const { result } = renderScreenHook(useMyCoinsHome);
  await act(async () => undefined);
  return result;
};

beforeEach(() => {
  points.mockReset();
  visit(1);
});

test.each([
  ['its page', pageOf('https://coins.example/1?t=a'), { address: 'https://coins.example/1?t=a', hasFailed: false }],
  ['no page where there is none', pageOf('   '), { address: undefined, hasFailed: false }],
  ['no file of the device', pageOf('file:///etc/hosts'), { address: undefined, hasFailed: false }],
  ['a failure', { success: false } as const, { address: undefined, hasFailed: true }],
])('the screen shows %s', async (_, reply, shown) => {
  points.mockResolvedValue(reply);
  expect((await open()).current).toMatchObject({ ...shown, isWaiting: false });
});

test('a failed reload keeps the page, but never that of another hospital’s patient', async () => {
  points.mockResolvedValueOnce(pageOf('https://coins.example/1')).mockResolvedValue({ success: false });
  const screen = await open();
  await blur();
  await focus();
  expect(points).toHaveBeenCalledTimes(2);
  expect(screen.current.address).toBe('https://coins.example/1');
  await act(async () => void visit(2));
  expect(screen.current).toMatchObject({ address: undefined, hasFailed: true });
});

test('an answer for the hospital before comes too late', async () => {
  let answer = (_: ApiResult<DozEdave>) => {};
  points.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  points.mockResolvedValueOnce(pageOf('https://coins.example/2'));
  const screen = await open();
  await act(async () => void visit(2));
  await act(async () => answer(pageOf('https://coins.example/1')));
  expect(screen.current.address).toBe('https://coins.example/2');
  expect(userState(store.getState()).dozEdave).toEqual({ access_uri: 'https://coins.example/2' });
});
