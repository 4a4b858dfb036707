import { act } from '@testing-library/react-native';
import { userService } from '@/services/userService';
import { moves, renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useSuccessRegister } from './useSuccessRegister';

test.each([
  [true, false, ['reset', 'PreHome'], undefined],
  [false, false, ['navigate', 'PinCode', { isFirstTime: true }], true],
  // Nobody keeps a PIN that he or she has forgotten.
  [true, true, ['navigate', 'PinCode', { isFirstTime: true }], true],
])('with a PIN: %s, forgotten: %s', async (has_pin, forgetPin, move, registerSuccess) => {
  delete settings.registerSuccess;
  Object.assign(settings, { forgetPin });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'mana', has_pin } });
  const { result } = renderScreenHook(useSuccessRegister);
  await act(() => result.current.getProfile());
  expect(moves).toEqual([move]);
  expect(settings).toMatchObject({ forgetPin, ...(registerSuccess && { registerSuccess }) });
});
