import { pictureCache } from '@/platform/pictureCache';
import { settings } from '@/utils/settings';
import { createKeychainStorage } from './createKeychainStorage';
import { forgetIdentity } from './identity';

/**
 * Forgets the session on this device: every token and its copies in memory, the pictures that it showed and whose
 * device this was. Entries that the app does not write itself stay in any case.
 */
export const forgetSession = async (options?: { spare?: readonly string[] }): Promise<void> => {
  delete settings.api_token;
  await Promise.all([createKeychainStorage().clear(options), pictureCache.clear(), forgetIdentity()]);
};
