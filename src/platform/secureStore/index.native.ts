import * as ExpoSecureStore from 'expo-secure-store';
import type { SecureStore } from './types';

export type { SecureStore } from './types';

const ACCOUNT = 'data';

/**
 * A message may start the app on an iPhone that lies locked in a pocket: the entries must open there, too. On the next
 * phone, made from a backup of this one, nobody is signed in.
 */
const entry = (service: string): ExpoSecureStore.SecureStoreOptions => ({
  keychainService: service,
  keychainAccessible: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
});

export const secureStore: SecureStore = {
  getItem: (service) => ExpoSecureStore.getItemAsync(ACCOUNT, entry(service)),
  setItem: (service, value) => ExpoSecureStore.setItemAsync(ACCOUNT, value, entry(service)),
  removeItem: (service) => ExpoSecureStore.deleteItemAsync(ACCOUNT, entry(service)),
};
