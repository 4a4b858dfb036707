import { showAlert } from '@/platform/alert';
import { biometrics } from '@/platform/biometrics';
import { storage } from '@/platform/storage';
import { pinProof } from '@/screens/shared/pin/pinProof';
import { LoginService } from '@/services/LoginService';
import { settings } from '@/utils/settings';
import { biometricOperations, type BiometricOptions } from './operations';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/LoginService', () => ({ LoginService: { PUT_LOGIN_RSA: jest.fn() } }));
jest.mock('@/platform/biometrics', () => {
  let key = false;
  return {
    biometrics: {
      sensor: jest.fn(async () => ({ available: true, biometryType: 'FaceID' })),
      keysExist: async () => key,
      createKeys: async () => {
        key = true;
        return 'public key';
      },
      deleteKeys: async () => {
        key = false;
      },
      sign: jest.fn(async ({ payload }) => ({ outcome: 'done', signature: `signed ${payload}` })),
    },
  };
});

const register = jest.mocked(LoginService.PUT_LOGIN_RSA);
const askFirst = jest.fn();
const settle = () => new Promise((resolve) => setImmediate(resolve));

const press = async (button: string) => {
  const buttons = jest.mocked(showAlert).mock.calls.at(-1)?.[2] ?? [];
  buttons.find(({ text }) => text === button)?.onPress?.();
  await settle();
};

const open = (options: BiometricOptions = {}, hasPin = true) => {
  const screen = {
    options: () => options,
    hasPin: () => hasPin,
    loading: false,
    setLoading: (loading: boolean) => {
      screen.loading = loading;
    },
    showSensor: jest.fn(),
    succeed: jest.fn(),
    fail: jest.fn(),
  };
  return { screen, ...biometricOperations(screen) };
};

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_500);
  register.mockResolvedValue({ success: true, data: undefined });
  await biometrics.deleteKeys();
  await storage.setItem('user_uuid', 'u-1');
  settings.device_code = 'phone';
  delete settings.has_bio_verified;
  pinProof().isGiven = true;
});

const NOUNCE = 'u-1|phone|1700000001';

test('signs who, where and when, in seconds rounded to the nearest', async () => {
  await biometrics.createKeys();
  const { screen, authenticateBiometrics } = open();
  await authenticateBiometrics({ biometryType: 'FaceID' });
  const signed = { signature: `signed ${NOUNCE}`, nounce: NOUNCE };
  expect(screen.succeed).toHaveBeenCalledWith({ biometryType: 'FaceID', ...signed });
  expect(screen.loading).toBe(false);
  expect(register).not.toHaveBeenCalled();
});

test('takes the device code of an earlier start', async () => {
  await biometrics.createKeys();
  delete settings.device_code;
  await storage.setItem('device_code', 'stored phone');
  const confirmation = await open().authenticateBiometrics({});
  expect(confirmation).toMatchObject({ nounce: 'u-1|stored phone|1700000001' });
});

test('a pair that a new finger has spoilt is not replaced before the PIN is known', async () => {
  await biometrics.createKeys();
  jest.mocked(biometrics.sign).mockImplementationOnce(async () => {
    await biometrics.deleteKeys();
    return { outcome: 'unavailable' };
  });
  const { screen, authenticateBiometrics } = open();
  await authenticateBiometrics({ biometryType: 'FaceID' });
  expect(screen.showSensor).toHaveBeenLastCalledWith(expect.anything(), false);
  await authenticateBiometrics({ biometryType: 'FaceID' });
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
  expect([screen.succeed.mock.calls, screen.loading]).toEqual([[], false]);
});

test('makes a key once the person agrees, and tells the server of it', async () => {
  const { screen, createBiometricKeyPair } = open();
  await createBiometricKeyPair(askFirst);
  await press('Allow');
  expect(register.mock.calls).toEqual([
    [{ provider: 'rsa', nounce: NOUNCE, signature: `signed ${NOUNCE}`, public_key: 'public key' }],
  ]);
  expect(screen.succeed).toHaveBeenCalledTimes(1);
  expect(settings.has_bio_verified).toBe(true);
});

test('makes no key before whoever agrees has shown who it is', async () => {
  pinProof().isGiven = false;
  await open().createBiometricKeyPair(askFirst);
  await press('Allow');
  expect(await biometrics.keysExist()).toBe(false);
  await askFirst.mock.calls[0][0]();
  expect(await biometrics.keysExist()).toBe(true);
});

test('keeps no key that the server refuses', async () => {
  register.mockResolvedValue({ success: false });
  const { screen, createBiometricKeyPair } = open();
  await createBiometricKeyPair(askFirst);
  await press('Allow');
  expect(screen.fail).toHaveBeenCalledWith({ message: 'Verify biometrics failed' });
  expect(await biometrics.keysExist()).toBe(false);
  expect(settings.has_bio_verified).toBe(false);
  expect(screen.loading).toBe(false);
});

test.each([
  ['User Cancelled', () => jest.mocked(biometrics.sign).mockResolvedValueOnce({ outcome: 'cancelled' })],
  ['Create Signature Failed', () => jest.mocked(biometrics.sign).mockResolvedValueOnce({ outcome: 'unavailable' })],
  ['User Cancelled', () => jest.mocked(biometrics.sign).mockRejectedValueOnce(new Error('no sensor'))],
  ['Not found user uuid.', () => storage.removeItem('user_uuid')],
])('reports "%s" and closes the loading modal', async (message, goWrong) => {
  await biometrics.createKeys();
  await goWrong();
  const { screen, authenticateBiometrics } = open();
  await authenticateBiometrics({});
  expect(screen.fail.mock.calls).toEqual([[{ message }]]);
  expect(screen.loading).toBe(false);
});

test.each([
  ['a PIN and a key', {}, true, true, true],
  ['no PIN', {}, false, true, false],
  ['no key', {}, true, false, false],
  ['no key, though the screen does not ask for one', { skipCheckKeysExistDialPad: true }, true, false, true],
  ['a screen that hides it', { hideBiometricsDialPad: true }, true, true, false],
])('shows the biometric key on the pad: %s', async (_case, options, hasPin, hasKey, shown) => {
  if (hasKey) await biometrics.createKeys();
  const { screen, checkAvailableBiometrics } = open(options, hasPin);
  const { hasBioVerifed } = await checkAvailableBiometrics();
  expect(screen.showSensor).toHaveBeenCalledWith(expect.anything(), shown);
  expect(hasBioVerifed).toBe(hasPin && hasKey);
});

test('removes the key from the phone even if the server cannot be told', async () => {
  await biometrics.createKeys();
  register.mockRejectedValue(new Error('secure store'));
  const { deleteBiometricsKeys } = open();
  expect(await deleteBiometricsKeys()).toEqual({ success: false });
  expect(await biometrics.keysExist()).toBe(false);
  register.mockClear();
  expect(await deleteBiometricsKeys()).toEqual({ success: true });
  expect(register).not.toHaveBeenCalled();
});
