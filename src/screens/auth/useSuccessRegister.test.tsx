import { act } from '@testing-library/react-native';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setForgetPin, setRegisterSuccess, signInState } from '@/store/signIn';
import { moves, renderScreenHook } from '@/testing/screen';
import { useSuccessRegister } from './useSuccessRegister';

test.each([
  [true, false, ['reset', 'PreHome'], false],
  [false, false, ['navigate', 'PinCode', { isFirstTime: true }], true],
  // Nobody keeps a PIN that he or she has forgotten.
  [true, true, ['navigate', 'PinCode', { isFirstTime: true }], true],
])('with a PIN: %s, forgotten: %s', async (has_pin, forgetPin, move, registerSuccess) => {
  store.dispatch(setRegisterSuccess(false));
  store.dispatch(setForgetPin(forgetPin));
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'mana', has_pin } });
  const { result } = renderScreenHook(useSuccessRegister);
  await act(() => result.current.getProfile());
  expect(moves).toEqual([move]);
  expect(signInState(store.getState())).toMatchObject({ forgetPin, registerSuccess });
});
