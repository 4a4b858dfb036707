import {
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
  createKeys: async ({ allowDeviceCredentials = false } = {}) =>
    (await createKeys(OWN_KEY, 'rsa2048', undefined, allowDeviceCredentials)).publicKey || null,
  async deleteKeys() {
    await deleteKeys(OWN_KEY);
  },
  async sign({ promptMessage, payload }) {
    // It signs, whatever its name says.
    const { success, signature, errorCode } = await verifyKeySignature(OWN_KEY, payload, promptMessage, '');
    return success && signature ? { outcome: 'done', signature } : { outcome: refusal(errorCode) };
  },
};
