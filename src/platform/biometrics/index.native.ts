import {
  BiometricStrength,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  verifyKeySignature,
} from '@sbaiahmed1/react-native-biometrics';
import type { Outcome } from '../outcome';
import type { Biometrics } from './types';

export type { Biometrics, BiometricSensor, Signed } from './types';

/** The name under which the device keeps the pair; the service chooses it from the application id. */
const OWN_KEY = undefined;

/**
 * An iPhone gives the bare key. Whoever checks the signatures reads it under this X.509 header, which Android itself
 * puts before a key of 2048 bits.
 */
const HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';
const BARE = 'MIIBCgKCAQEA';

/** A finger or face was added, or the screen lock changed: the phone never again signs with this pair. */
const isSpoilt = (refusal: string): boolean =>
  /invalidated|auth credentials|CURRENT_SET_CHANGED|KEY_NOT_FOUND/i.test(refusal);

const refusal = (errorCode = ''): Outcome => {
  if (errorCode.includes('CANCEL')) return 'cancelled';
  return errorCode === 'AUTHENTICATION_FAILED' ? 'denied' : 'unavailable';
};

export const biometrics: Biometrics = {
  async sensor() {
    const { available, biometryType } = await isSensorAvailable();
    return { available, biometryType: biometryType === 'None' ? undefined : biometryType };
  },
  keysExist: async () => (await getKeyAttributes(OWN_KEY)).exists,
  async createKeys({ allowDeviceCredentials = false } = {}) {
    // Only a strong pair refuses a face or finger that is added later.
    const { publicKey } = await createKeys(OWN_KEY, 'rsa2048', BiometricStrength.Strong, allowDeviceCredentials);
    if (!publicKey) return null;
    return publicKey.startsWith(BARE) ? HEADER + publicKey : publicKey;
  },
  async deleteKeys() {
    await deleteKeys(OWN_KEY);
  },
  async sign({ promptMessage, payload }) {
    // It signs, whatever its name says.
    const answer = await verifyKeySignature(OWN_KEY, payload, promptMessage, '');
    const { success, signature, error, errorCode } = answer;
    // Without the pair, the app offers to make a new one after the next PIN.
    if (isSpoilt(`${errorCode} ${error}`)) await deleteKeys(OWN_KEY);
    return success && signature ? { outcome: 'done', signature } : { outcome: refusal(errorCode) };
  },
};
