import { storage } from '@/platform/storage';
import type { ApiResult } from '@/services/types/core';
import { userService } from '@/services/userService';
import { persistor, store } from '@/store';
import { setWrongPins } from '@/store/userPersist';
import { Event } from '@/utils/Event';
import { checkPin, countPin } from './checkPin';

const REFUSED: ApiResult = { success: false, status: 401, data: { error_code: 'PIN_INVALID' } };
const NO_NETWORK: ApiResult = { success: false, error: 'Network Error' };
const RIGHT: ApiResult = { success: true, data: {} };

/** What the next start finds if the app is closed now. */
const stored = async () => {
  const { userPersist } = JSON.parse((await storage.getItem('persist:rootStore')) ?? '{}');
  return JSON.parse(userPersist).wrongPins;
};
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeAll(async () => {
  while (!persistor.getState().bootstrapped) await new Promise((resolve) => setTimeout(resolve, 5));
});
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(userService, 'GET_USER').mockResolvedValue(NO_NETWORK);
  store.dispatch(setWrongPins(2));
  await persistor.flush();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['wrong', REFUSED, 3],
  ['right', RIGHT, 0],
  ['not judged', NO_NETWORK, 2],
])(
  'whoever closes the app during the third try has used it up; once answered, it counts as %s',
  async (_, reply, then) => {
    let answer = (_reply: ApiResult) => {};
    const checked = store.dispatch(countPin(() => new Promise((resolve) => (answer = resolve))));
    await pass(100);
    expect(await stored()).toBe(3);
    // A server that keeps silent takes nobody's sign-in.
    await pass(3000);
    expect(await stored()).toBe(2);
    answer(reply);
    await checked;
    await persistor.flush();
    expect(await stored()).toBe(then);
  },
);

test('inside the app too a wrong PIN is stored before it is told, and the third one ends the session', async () => {
  const endSession = jest.fn();
  Event.on('FORCE_LOGOUT', endSession);
  const seen: unknown[] = [];
  const tell = (message: string) => void seen.push([message, store.getState().persisted.userPersist.wrongPins]);
  const enter = (reply: ApiResult) => store.dispatch(checkPin(async () => reply, tell, 'wrong'));

  await enter(RIGHT);
  await enter(REFUSED);
  await enter(NO_NETWORK);
  await enter(REFUSED);
  await pass(5000);
  expect(endSession).not.toHaveBeenCalled();
  await enter(REFUSED);
  expect((await enter(RIGHT)).success).toBe(false);
  await pass(5000);
  expect(endSession).toHaveBeenCalled();
  expect(seen).toEqual([
    ['wrong', 1],
    ['common.error.exception', 1],
    ['wrong', 2],
    ['app.signIn.threeWrongPins', 3],
    ['app.signIn.threeWrongPins', 3],
  ]);
  Event.off('FORCE_LOGOUT', endSession);
});
