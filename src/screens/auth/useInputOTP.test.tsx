import { act } from '@testing-library/react-native';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setFlow } from '@/store/signIn';
import { renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useInputOTP } from './useInputOTP';

beforeEach(() => jest.restoreAllMocks());

test('a right code whose answer was lost is not called wrong: it has served, and a new one is there to be had', async () => {
  store.dispatch(setFlow('phone'));
  settings.is_vitaroConfig = true;
  const refused = { success: false, status: 401, data: { error_code: 'LOGIN_FAILED' } } as const;
  const login = jest.spyOn(LoginService, 'POST_LOGIN').mockResolvedValue({ success: false });
  const { result } = renderScreenHook(useInputOTP, { value: '0812345678', refCode: 'first' });
  const enter = async (code: string) => {
    act(() => result.current.code.setCode(code));
    await act(async () => result.current.signIn());
    return modalError(store.getState()).title;
  };
  expect(await enter('123456')).toBe('common.error.exception');
  expect(result.current.code.canResend).toBe(false);
  login.mockResolvedValue(refused);
  expect(await enter('111111')).toBe('common.error.passFail');
  expect(await enter('123456')).toBe('app.signIn.codeSpent');
  expect(result.current.code.canResend).toBe(true);
});

test('a code signs in once, even if the record does not load; a new one signs in anew', async () => {
  store.dispatch(setFlow('phone'));
  settings.is_vitaroConfig = true;
  const login = jest.spyOn(LoginService, 'POST_LOGIN').mockResolvedValue({ success: true, data: {} });
  jest.spyOn(LoginService, 'POST_OTP').mockResolvedValue({ success: true, data: { ref_no: 'second' } });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: false });
  const { result } = renderScreenHook(useInputOTP, { value: '0812345678', refCode: 'first' });
  const confirm = () => act(async () => result.current.signIn());

  await confirm();
  await confirm();
  await act(async () => result.current.code.resend());
  await confirm();
  expect(login.mock.calls.map(([body]) => 'ref_no' in body && body.ref_no)).toEqual(['first', 'second']);
});
