import { act } from '@testing-library/react-native';
import type { BiometricSignature } from '@/screens/shared/biometrics';
import { consentService } from '@/services/consentService';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { LoginService } from '@/services/LoginService';
import type { ApiFailure, ApiResult } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { setForgetPin } from '@/store/signIn';
import { getUserHasPin, getWrongPins, setUserHasPin, setWrongPins } from '@/store/userPersist';
import { moves, renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useCheckPin } from './useCheckPin';
import { useSetPin } from './useSetPin';

const opened = () => moves.map(([, name]) => name);
const told = () => modalError(store.getState()).title;

const REFUSED: ApiFailure = { success: false, status: 401, data: { error_code: 'PIN_INVALID' } };
const SUSPENDED: ApiFailure = { success: false, status: 401, data: { error_code: 'LOGIN_USER_INACTIVE' } };
const BROKEN: ApiFailure = { success: false, status: 502, error: 'Bad gateway' };
const TOO_MANY: ApiFailure = { success: false, status: 429 };
const NO_NETWORK: ApiFailure = { success: false, error: 'Network Error' };

const tell = jest.fn();

beforeEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(setWrongPins(0));
  store.dispatch(setForgetPin(false));
  delete settings.api_token;
});

describe('the PIN that lets somebody in', () => {
  test.each<[string, ApiFailure[], string[], number, string]>([
    ['two wrong ones', [REFUSED, REFUSED], [], 2, ''],
    ['three wrong ones', [REFUSED, REFUSED, REFUSED], ['Login'], 3, ''],
    ['no network', [NO_NETWORK, NO_NETWORK, NO_NETWORK], [], 0, 'common.error.exception'],
    ['a server in trouble', [REFUSED, REFUSED, BROKEN], [], 2, 'common.error.exception'],
    ['a server that is asked too often', [REFUSED, REFUSED, TOO_MANY], [], 2, 'common.error.exception'],
    ['a suspended account', [SUSPENDED], [], 0, 'common.error.accountSuspended'],
  ])('%s', async (_, answers, screens, wrong, message) => {
    const login = jest.spyOn(LoginService, 'POST_LOGIN');
    answers.forEach((answer) => login.mockResolvedValueOnce(answer));
    const { result } = renderScreenHook(useCheckPin);
    for (let entry = 0; entry < answers.length; entry += 1) {
      await act(async () => result.current.loginPin('111111', tell));
    }
    expect(opened()).toEqual(screens);
    expect(tell.mock.calls).toEqual(Array(wrong).fill(['login.invalidPIN']));
    expect(told()).toBe(message);
  });
});

test.each([
  ['of now that the server refuses ends the sign-in', 0, ['Login']],
  ['that is minutes old by the server’s time says nothing about its owner', 600, []],
])('a signature %s', async (_, age, screens) => {
  jest.spyOn(LoginService, 'POST_LOGIN').mockResolvedValue(REFUSED);
  const { result } = renderScreenHook(useCheckPin);
  const nounce = `mana|phone|${Math.round(Date.now() / 1000) - age}`;
  await act(async () => result.current.loginBio({ signature: 's', nounce } as BiometricSignature, tell));
  expect(opened()).toEqual(screens);
  expect(told()).toBe(screens.length ? '' : 'common.error.exception');
});

test('a wrong PIN counts until somebody signs in, whatever happens between', async () => {
  const enter = async (answer: ApiResult) => {
    jest.spyOn(LoginService, 'POST_LOGIN').mockResolvedValue(answer);
    // The app starts anew for each of them.
    const { result } = renderScreenHook(useCheckPin);
    await act(async () => result.current.loginPin('111111', tell));
  };
  await enter(REFUSED);
  await enter(REFUSED);
  expect(opened()).toEqual([]);
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'mana', has_pin: true } });
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: false });
  await enter({ success: true, data: {} });
  expect(getWrongPins(store.getState())).toBe(0);

  for (const screens of [[], [], ['Login']]) {
    await enter(REFUSED);
    expect(opened()).toEqual(screens);
  }
});

describe('a new PIN', () => {
  const setTwice = async () => {
    const { result } = renderScreenHook(useSetPin);
    await act(async () => result.current.enter('123456', tell));
    await act(async () => result.current.enter('123456', tell));
    return result.current;
  };

  test.each<[string, string | undefined, boolean, ApiFailure, string[]]>([
    ['of somebody without one is refused', 'false', false, REFUSED, ['ListAccountsForgetPin']],
    ['in place of a forgotten one is refused', 'true', true, REFUSED, ['ListAccountsForgetPin']],
    ['of a new person is refused', undefined, false, REFUSED, []],
    ['does not reach the server', 'false', false, NO_NETWORK, []],
  ])('%s', async (_, hasPin, isForgotten, answer, screens) => {
    store.dispatch(setUserHasPin(hasPin));
    store.dispatch(setForgetPin(isForgotten));
    jest.spyOn(LoginService, 'PUT_LOGIN_PIN').mockResolvedValue(answer);
    const { stage, isSaved } = await setTwice();
    expect([stage, isSaved]).toEqual([1, false]);
    expect(opened()).toEqual(screens);
    expect(told()).toBe(screens.length ? '' : 'common.error.exception');
  });

  test('that differs the second time saves nothing and is asked for anew', async () => {
    jest.useFakeTimers();
    const save = jest.spyOn(LoginService, 'PUT_LOGIN_PIN').mockResolvedValue({ success: true, data: {} });
    const { result } = renderScreenHook(useSetPin);
    await act(async () => result.current.enter('123456', tell));
    await act(async () => {
      void result.current.enter('123457', tell);
      await jest.advanceTimersByTimeAsync(1500);
    });
    jest.useRealTimers();
    expect(tell.mock.calls).toEqual([['common.pin.pinNotCompare']]);
    expect(save).not.toHaveBeenCalled();
    expect(result.current).toMatchObject({ stage: 1, isSaved: false });
  });

  test('that is saved after a restart makes the session known, even if the record does not load', async () => {
    await createKeychainStorage().setItem(ENTRY.SESSION, 'session');
    store.dispatch(setUserHasPin('false'));
    jest.spyOn(LoginService, 'PUT_LOGIN_PIN').mockResolvedValue({ success: true, data: {} });
    jest.spyOn(userService, 'GET_USER').mockResolvedValue(NO_NETWORK);
    expect((await setTwice()).isSaved).toBe(true);
    expect(settings.api_token).toBe('session');
    expect(getUserHasPin(store.getState())).toBe('true');
  });
});
