import * as ExpoSecureStore from 'expo-secure-store';
import type { SecureStore } from './types';

export type { SecureStore } from './types';

const ACCOUNT = 'data';

export const secureStore: SecureStore = {
  getItem: (service) => ExpoSecureStore.getItemAsync(ACCOUNT, { keychainService: service }),
  setItem: (service, value) => ExpoSecureStore.setItemAsync(ACCOUNT, value, { keychainService: service }),
  removeItem: (service) => ExpoSecureStore.deleteItemAsync(ACCOUNT, { keychainService: service }),
};
