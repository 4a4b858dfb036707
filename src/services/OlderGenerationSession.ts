import { device } from '@/platform/device';
import { createKeychainStorage } from './createKeychainStorage';

/** The id under which the previous generation of the app was installed. */
const PREVIOUS_APPLICATION = 'com.vitaro.app';

const services = () => [PREVIOUS_APPLICATION, device.applicationId()].map((application) => `${application}root`);

const keychain = createKeychainStorage();

/** Texts within texts: the previous generation stored its state so. */
const tokenIn = (stored: string | null): string => {
  const { pincodeReducer } = JSON.parse(stored ?? '');
  const pinState = JSON.parse(pincodeReducer);
  return pinState === null ? '' : pinState.pinData.token || '';
};

/**
 * The login that the previous generation left on this device. It is a secret like any token. Phones find it only once
 * the secure store reads the form in which that app wrote it: see RELEASE.md.
 */
export const OlderGenerationSession = {
  /** Empty when there is none. */
  token: async (): Promise<string> => {
    for (const service of services()) {
      try {
        return tokenIn(await keychain.getItem(service));
      } catch {
        // Missing or unreadable: the other place may hold it.
      }
    }
    return '';
  },

  /** Once its person has moved over. What cannot be removed stays. */
  remove: async (): Promise<void> => {
    for (const service of services()) {
      await keychain.removeItem(service).catch(() => console.warn('A login of the previous app was not removed.'));
    }
  },
};
