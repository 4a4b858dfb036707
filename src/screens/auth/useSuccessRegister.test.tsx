import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { settings } from '@/utils/settings';
import { useSuccessRegister } from './useSuccessRegister';

const mockOpen = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ navigate: mockOpen, reset: mockOpen }) }));

test.each([
  [true, false, ['PreHome'], undefined],
  [false, false, ['PinCode', { isFirstTime: true }], true],
  // Nobody keeps a PIN that he or she has forgotten.
  [true, true, ['PinCode', { isFirstTime: true }], true],
])('with a PIN: %s, forgotten: %s', async (has_pin, forgetPin, route, registerSuccess) => {
  mockOpen.mockClear();
  delete settings.registerSuccess;
  Object.assign(settings, { forgetPin });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'mana', has_pin } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useSuccessRegister, { wrapper });
  await act(() => result.current.getProfile());
  expect(mockOpen).toHaveBeenCalledWith(...route);
  expect(settings).toMatchObject({ forgetPin, ...(registerSuccess && { registerSuccess }) });
});
