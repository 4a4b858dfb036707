import { pageMemory } from '@/platform/pageMemory';
import { pictureCache } from '@/platform/pictureCache';
import { settings } from '@/utils/settings';
import { createKeychainStorage, ENTRY } from './createKeychainStorage';
import { forgetIdentity } from './identity';

let present = new AbortController();

/** Another one as soon as somebody signs out. It serves to tell sessions apart, and as a key for what belongs to one. */
export const presentSession = (): object => present;

/** What is remembered as long as one session lasts: whoever signs in next begins with nothing. */
export const ofSession = <Kept>(begin: () => Kept): (() => Kept) => {
  const kept = new WeakMap<object, Kept>();
  return () => {
    const found = kept.get(present) ?? begin();
    kept.set(present, found);
    return found;
  };
};

/**
 * Takes a question back once this session has ended, for nobody waits for its answer. A browser would hold back the next
 * person's same question until the former one is answered. What changes something goes on.
 */
export const untilSignOut = (method?: string): AbortSignal | undefined =>
  method === 'GET' ? present.signal : undefined;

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

/** The tokens by which the servers know a session. */
export interface SessionTokens {
  health: string | null;
  signIn: string | null;
  signInRefresh: string | null;
}

const storage = createKeychainStorage();

const readTokens = async (): Promise<SessionTokens> => {
  const [health, signIn, signInRefresh] = await Promise.all(
    [ENTRY.SESSION, ENTRY.SIGN_IN, ENTRY.SIGN_IN_REFRESH].map((entry) => storage.getItem(entry).catch(() => null)),
  );
  return { health: health || null, signIn: signIn || null, signInRefresh: signInRefresh || null };
};

export const holdsSession = async (): Promise<boolean> => {
  if (settings.api_token) return true;
  const { health, signIn } = await readTokens();
  return !!(health || signIn);
};

/**
 * Forgets the session on this device: every token and its copies in memory, the pictures that it showed, what web pages
 * remember and whose device this was. Entries that the app does not write itself stay in any case. What the tokens were is for the servers,
 * which still have to hear of it.
 */
export const forgetSession = async (): Promise<SessionTokens> => {
  const ended = present;
  present = new AbortController();
  ended.abort();
  delete settings.api_token;
  const former = await readTokens();
  const [tokens] = await Promise.allSettled([
    storage.clear(),
    pictureCache.clear(),
    pageMemory.clear(),
    forgetIdentity(),
  ]);
  if (tokens.status === 'rejected') console.warn('A token could not be removed.');
  return former;
};
