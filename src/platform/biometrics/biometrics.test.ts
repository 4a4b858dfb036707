/*
 * Runs the phone's biometrics module against a mocked library, so that no device is needed. A real
 * RSA pair made by Node feeds the first test, which checks that Node can read the key in either
 * encoding. The second test feeds failed signatures and checks both the outcome and whether the
 * pair was deleted.
 */
import { createPublicKey, generateKeyPairSync } from 'node:crypto';
import { createKeys, deleteKeys, verifyKeySignature } from '@sbaiahmed1/react-native-biometrics';
import { biometrics } from './index.native';

// BiometricStrength has to exist because createKeys reads a member of it; an empty object will do,
// as the value only reaches a mock.
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  BiometricStrength: {},
  createKeys: jest.fn(),
  deleteKeys: jest.fn(),
  verifyKeySignature: jest.fn(),
}));

const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });

it.each(['pkcs1', 'spki'] as const)('gives a key that anybody reads, though the phone gives it as %s', async (type) => {
  const given = publicKey.export({ type, format: 'der' }).toString('base64');
  jest.mocked(createKeys).mockResolvedValue({ publicKey: given });
  const key = Buffer.from((await biometrics.createKeys())!, 'base64');
  // Compares the keys themselves, not their text: for pkcs1 the module has put the header in
  // front, while spki passes through unchanged.
  expect(createPublicKey({ key, type: 'spki', format: 'der' }).equals(publicKey)).toBe(true);
});

it.each([
  ['Failed to verify signature: Key permanently invalidated', 'SIGNATURE_CREATION_FAILED', 'unavailable', 1],
  ['Signing failed: User changed or deleted their auth credentials', 'SIGNATURE_CREATION_FAILED', 'unavailable', 1],
  ['Biometric enrollment changed. Re-enrollment required', 'BIOMETRY_CURRENT_SET_CHANGED', 'unavailable', 1],
  ['Authentication failed: Cancel', 'USER_CANCEL', 'cancelled', 0],
  ['Authentication failed: Too many attempts', 'AUTHENTICATION_FAILED', 'denied', 0],
])('%s: drops the pair only if it is spoilt', async (error, errorCode, outcome, times) => {
  // The cases share one mock, so the count has to start at nought in each.
  jest.mocked(deleteKeys).mockClear();
  jest.mocked(verifyKeySignature).mockResolvedValue({ success: false, error, errorCode });
  expect(await biometrics.sign({ promptMessage: ' ', payload: 'text' })).toEqual({ outcome });
  expect(deleteKeys).toHaveBeenCalledTimes(times);
});
