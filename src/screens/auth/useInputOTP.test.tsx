import { act } from '@testing-library/react-native';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useInputOTP } from './useInputOTP';

test('a code signs in once, even if the record does not load; a new one signs in anew', async () => {
  Object.assign(settings, { flow: 'phone', is_vitaroConfig: true });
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
