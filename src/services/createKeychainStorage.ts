import { secureStore } from '@/platform/secureStore';

export const ENTRY = {
  SESSION: 'vt_token',
  SIGN_IN: 'qar_token',
  SIGN_IN_REFRESH: 'qar_refresh_token',
  TELECONSULTATION: 'Nuvex_token',
  FIRST_TIME_LOGIN: 'firstTimeLogin',
  VISIT: 'visit',
} as const;

/** Copies of tokens by their entry. A copy never outlives the text that it was made from. */
export const tokenCopies = new Map<string, string>();

const removeItem = async (service: string): Promise<void> => {
  tokenCopies.delete(service);
  await secureStore.removeItem(service);
  // A read that was under way may have made a new copy.
  tokenCopies.delete(service);
};

const storage = {
  getItem: (service: string): Promise<string | null> => secureStore.getItem(service),
  setItem: async (service: string, value: string): Promise<void> => {
    await secureStore.setItem(service, value);
    tokenCopies.delete(service);
  },
  removeItem,
  /** Removes every entry that the app writes, each of them even when another fails. */
  clear: async (): Promise<void> => {
    const removals = await Promise.allSettled(Object.values(ENTRY).map(removeItem));
    const failed = removals.find((removal) => removal.status === 'rejected');
    if (failed) throw failed.reason;
  },
};

export type KeychainStorage = typeof storage;

export const createKeychainStorage = (): KeychainStorage => ({ ...storage });
