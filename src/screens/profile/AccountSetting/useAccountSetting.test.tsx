import { act } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import type { ApiResult, Profile } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useAccountSetting } from './useAccountSetting';

const mockBiometrics = {
  checkAvailableBiometrics: jest.fn(),
  createBiometricKeyPair: jest.fn(),
  deleteBiometricsKeys: jest.fn(async () => {
    settings.has_bio_verified = false;
  }),
};
let mockSucceed: () => void;
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/screens/shared/biometrics', () => ({
  useBiometrics: (onSuccess: () => void) => {
    mockSucceed = onSuccess;
    return mockBiometrics;
  },
}));

const REFUSED: ApiResult<Profile> = { success: false, status: 500 };
const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE');

const open = async () => {
  const { result } = renderScreenHook(useAccountSetting);
  await act(async () => undefined);
  return result;
};
const isTold = () => modalError(store.getState()).isOpen;

beforeEach(() => {
  jest.clearAllMocks();
  settings.has_bio_verified = true;
  store.dispatch(resetAllModal());
  store.dispatch(setUser({ uuid: 'u', profile: { firstname: 'Mana', is_push_notification_enabled: true } }));
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: false });
  update.mockImplementation(async (fields) => ({ success: true, data: { firstname: 'Mana', ...fields } }));
  mockBiometrics.checkAvailableBiometrics.mockResolvedValue({ available: true, biometryType: 'FaceID' });
});

test('the notifications stand where the server has them', async () => {
  const screen = await open();
  expect(screen.current.isNotified).toBe(true);
  update.mockResolvedValueOnce(REFUSED);
  await act(async () => screen.current.toggleNotification(false));
  expect(screen.current.isNotified).toBe(true);
  expect(isTold()).toBe(true);
  await act(async () => screen.current.toggleNotification(false));
  expect(screen.current.isNotified).toBe(false);
  expect(update).toHaveBeenLastCalledWith({ is_push_notification_enabled: false });
  expect(userState(store.getState()).user).toMatchObject({ uuid: 'u', profile: { firstname: 'Mana' } });
});

test('the sensor goes off with its key, or not at all', async () => {
  const screen = await open();
  update.mockResolvedValueOnce(REFUSED);
  await act(async () => screen.current.toggleBiometric(false));
  expect(mockBiometrics.deleteBiometricsKeys).not.toHaveBeenCalled();
  expect(screen.current.isBiometric).toBe(true);
  await act(async () => screen.current.toggleBiometric(false));
  expect(update).toHaveBeenLastCalledWith({ is_setting_biometric: false });
  expect(screen.current.isBiometric).toBe(false);
});

test('the sensor goes on when the person has used it', async () => {
  settings.has_bio_verified = false;
  const screen = await open();
  await act(async () => screen.current.toggleBiometric(true));
  expect(mockBiometrics.createBiometricKeyPair).toHaveBeenCalledTimes(1);
  expect(screen.current.isBiometric).toBe(false);
  await act(async () => mockSucceed());
  expect(screen.current.isBiometric).toBe(true);
  expect(update.mock.calls).toEqual([[{ is_setting_biometric: true }]]);
});

test('a device without a sensor says so', async () => {
  settings.has_bio_verified = false;
  mockBiometrics.checkAvailableBiometrics.mockResolvedValue({ available: false });
  const screen = await open();
  await act(async () => screen.current.toggleBiometric(true));
  expect(showAlert).toHaveBeenCalledWith('Alert', 'Biometrics is not support this device.');
  expect(mockBiometrics.createBiometricKeyPair).not.toHaveBeenCalled();
});
