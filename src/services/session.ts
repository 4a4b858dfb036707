import { pictureCache } from '@/platform/pictureCache';
import { settings } from '@/utils/settings';
import { createKeychainStorage } from './createKeychainStorage';
import { forgetIdentity } from './identity';

let present: object = {};

/** Another one as soon as somebody signs out. It serves to tell sessions apart, and as a key for what belongs to one. */
export const presentSession = (): object => present;

/**
 * Binds what is to come to the session of this moment. An answer that arrives in another one would show somebody the
 * records of the person before, or sign out whoever has signed in since: its promise stays open instead, and nothing
 * that waits for it ever happens.
 */
export const whileSignedIn = () => {
  const asking = present;
  return async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
    try {
      return await answer;
    } finally {
      if (asking !== present) await new Promise<never>(() => undefined);
    }
  };
};

/**
 * Forgets the session on this device: every token and its copies in memory, the pictures that it showed and whose
 * device this was. Entries that the app does not write itself stay in any case.
 */
export const forgetSession = async (options?: { spare?: readonly string[] }): Promise<void> => {
  present = {};
  delete settings.api_token;
  await Promise.all([createKeychainStorage().clear(options), pictureCache.clear(), forgetIdentity()]);
};
