import { device } from '@/platform/device';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { LoginService } from '@/services/LoginService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import { settings } from '@/utils/settings';
import { setGuest, setUser, userState } from '../user';
import { store } from '..';
import { cleanedUp, cleanUp } from './cleanUp';

const PREVIOUS = 'com.vitaro.approot';
const previousState = (pinState: unknown) => JSON.stringify({ pincodeReducer: JSON.stringify(pinState) });

const deleteBiometricsKeys = jest.fn(async () => undefined);
const start = (ifSignedIn = false) => cleanUp({ dispatch: store.dispatch, deleteBiometricsKeys, ifSignedIn });
const logout = jest.spyOn(LoginService, 'POST_LOGOUT');

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  logout.mockResolvedValue({ success: true, data: {} });
  await storage.setItem('user_uuid', 'somsri');
  await secureStore.setItem('vt_token', 'token');
  await secureStore.setItem(PREVIOUS, previousState({ pinData: { token: 'previous' } }));
  settings.api_token = 'token';
  store.dispatch(setUser({ uuid: 'somsri' }));
});

const remains = async () => ({
  user: userState(store.getState()).user,
  stored: await storage.getItem('user_uuid'),
  token: (await secureStore.getItem('vt_token')) ?? settings.api_token,
});

test('leaves nothing of the session but the login of the previous generation', async () => {
  logout.mockRejectedValue(new Error('refused'));
  await start();
  expect(await remains()).toEqual({ user: {}, stored: null, token: undefined });
  expect(await OlderGenerationSession.token()).toBe('previous');
});

test('undoes nothing that the person does while the server takes its time', async () => {
  let answer: (reply: { success: true; data: unknown }) => void = () => undefined;
  logout.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  start();
  settings.flow = 'phone';
  store.dispatch(setGuest(true));
  const entered = jest.fn();
  const waiting = cleanedUp().then(entered);
  await new Promise((resolve) => setImmediate(resolve));
  expect(entered).not.toHaveBeenCalled();

  answer({ success: true, data: {} });
  await waiting;
  expect(settings.flow).toBe('phone');
  expect(userState(store.getState()).isGuest).toBe(true);
});

test('on a return it ends a session, and does nothing when there is none', async () => {
  // Another screen has forgotten the token in memory alone.
  delete settings.api_token;
  await start(true);
  expect(await remains()).toMatchObject({ user: {}, token: undefined });
  await start(true);
  expect(logout).toHaveBeenCalledTimes(1);
});

describe('the login of the previous generation', () => {
  test.each([
    [
      'lies in the entry of this build when the other is unreadable',
      '{',
      previousState({ pinData: { token: 'own' } }),
      'own',
    ],
    [
      'is absent at once when its state has no token',
      previousState({ pinData: {} }),
      previousState({ pinData: { token: 'own' } }),
      '',
    ],
    ['is absent when its state is empty', previousState(null), previousState({ pinData: { token: 'own' } }), ''],
    ['is absent without entries', '', '', ''],
  ])('%s', async (_, previous, own, token) => {
    await secureStore.setItem(PREVIOUS, previous);
    await secureStore.setItem(`${device.applicationId()}root`, own);
    expect(await OlderGenerationSession.token()).toBe(token);
  });

  test('goes when its person has moved over', async () => {
    await OlderGenerationSession.remove();
    expect(await OlderGenerationSession.token()).toBe('');
  });
});
