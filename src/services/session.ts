import { settings } from '@/utils/settings';
import { createKeychainStorage } from './createKeychainStorage';

/**
 * Forgets the session on this device: every token and its copies in memory. Entries that the app does
 * not write itself stay in any case.
 */
export const forgetSession = async (options?: { spare?: readonly string[] }): Promise<void> => {
  delete settings.api_token;
  await createKeychainStorage().clear(options);
};
