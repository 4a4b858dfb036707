import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { usePinCodeDeleteAccount } from '@/screens/shared/pin/usePinCodeDeleteAccount';
import type { PinPadState } from '@/screens/shared/pin/usePinPad';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import {
  modalError,
  modalPinDeleteAccount,
  modalReasonDeleteAccount,
  openModalPinDeleteAccount,
  resetAllModal,
} from '@/store/modal';
import { setUser } from '@/store/user';
import { setWrongPins } from '@/store/userPersist';
import { moves, renderScreenHook } from '@/testing/screen';
import { useChangePinCode } from './useChangePinCode';

const OK: ApiResult = { success: true, data: {} };
const REFUSED: ApiResult = { success: false, status: 401, data: { error_code: 'PIN_INVALID' } };
const NO_NETWORK: ApiResult = { success: false, error: 'Network Error' };

const signIn = jest.spyOn(LoginService, 'POST_LOGIN');
const change = jest.spyOn(LoginService, 'PUT_LOGIN_PIN');
const verify = jest.spyOn(LoginService, 'POST_VERIFY_LOGIN');
jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: false });

const type = async (screen: { current: { pad: PinPadState } }, digits: string) => {
  for (const digit of digits) await act(async () => screen.current.pad.press(digit));
};
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(setWrongPins(0));
  await storage.setItem('user_uuid', 'u1');
  for (const call of [signIn, change, verify]) call.mockResolvedValue(OK);
});
afterEach(() => jest.useRealTimers());

describe('a new PIN', () => {
  const open = () => renderScreenHook(useChangePinCode).result;

  test('is sent with the old one, which is asked for once even if the new ones differ', async () => {
    const screen = open();
    await type(screen, '111111');
    expect(signIn.mock.calls).toEqual([[{ provider: 'pin', user_uuid: 'u1', password: '111111' }]]);
    await type(screen, '222222');
    await type(screen, '333333');
    expect(screen.current.pad.message).toBe('common.pin.pinNotCompare');
    await pass(1500);
    expect(screen.current.stage).toBe(2);
    await type(screen, '222222222222');
    expect(change.mock.calls).toEqual([[{ old_password: '111111', new_password: '222222' }]]);
    expect(signIn).toHaveBeenCalledTimes(1);
    expect(screen.current.isChanged).toBe(true);
  });

  test('is open to whoever this device does not remember', async () => {
    await storage.clear();
    store.dispatch(setUser({ uuid: 'u2' }));
    await type(open(), '111111');
    expect(signIn).toHaveBeenCalledWith({ provider: 'pin', user_uuid: 'u2', password: '111111' });
  });

  test.each([
    [REFUSED, 'common.pin.oldPinError'],
    [NO_NETWORK, 'common.error.exception'],
  ])('waits for the old one: %j', async (reply, message) => {
    signIn.mockResolvedValue(reply);
    const screen = open();
    await type(screen, '111111');
    expect(screen.current).toMatchObject({ stage: 1, pad: { message } });
  });

  test('that the server refuses is told, and the person starts again', async () => {
    change.mockResolvedValue(REFUSED);
    const screen = open();
    await type(screen, '111111222222222222');
    expect(modalError(store.getState()).isOpen).toBe(true);
    expect(screen.current).toMatchObject({ stage: 1, isChanged: false });
  });

  test.each([
    ['counts when the server knows it, though its answer got lost', OK, true],
    ['does not count when the server does not know it', REFUSED, false],
  ])('%s', async (_, known, isChanged) => {
    change.mockResolvedValue(NO_NETWORK);
    verify.mockResolvedValue(known);
    const screen = open();
    await type(screen, '111111222222222222');
    expect(verify.mock.calls).toEqual([[{ password: '222222' }]]);
    expect(screen.current).toMatchObject({ isChanged });
    expect(modalError(store.getState()).isOpen).toBe(!isChanged);
  });

  test('is forgotten on the way back, and so is the old one', async () => {
    const screen = open();
    await type(screen, '1111112222');
    act(() => screen.current.goBack());
    expect(moves).toEqual([]);
    expect(screen.current).toMatchObject({ stage: 1, pad: { pin: '' } });
    act(() => screen.current.goBack());
    expect(moves).toEqual([['goBack']]);
  });
});

describe('before an account is deleted', () => {
  const open = () => {
    store.dispatch(openModalPinDeleteAccount());
    return renderScreenHook(usePinCodeDeleteAccount).result;
  };
  const shown = () => [modalPinDeleteAccount, modalReasonDeleteAccount].map((isOpen) => isOpen(store.getState()));

  test('the same PIN twice opens the reasons', async () => {
    const screen = open();
    await type(screen, '111111222222');
    expect(screen.current.pad.message).toBe('common.pin.pinNotCompare');
    expect(verify).not.toHaveBeenCalled();
    await pass(1500);
    await type(screen, '111111111111');
    expect(verify.mock.calls).toEqual([[{ password: '111111' }]]);
    expect(shown()).toEqual([false, true]);
  });

  test.each([
    [REFUSED, 'login.invalidPIN'],
    [NO_NETWORK, 'common.error.exception'],
  ])('nothing opens after %j', async (reply, message) => {
    verify.mockResolvedValue(reply);
    const screen = open();
    await type(screen, '111111111111');
    expect(screen.current.pad.message).toBe(message);
    await pass(1500);
    expect(screen.current.stage).toBe(1);
    expect(shown()).toEqual([true, false]);
  });

  test('an answer that comes after the person has left opens nothing', async () => {
    let answer = (_: ApiResult) => {};
    verify.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const screen = open();
    await type(screen, '111111111111');
    act(() => screen.current.goBack());
    await act(async () => answer(OK));
    expect(shown()).toEqual([false, false]);
  });
});
