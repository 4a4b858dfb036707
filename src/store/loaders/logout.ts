import { currentLanguage } from '@/lang';
import { biometrics } from '@/platform/biometrics';
import { keptFiles } from '@/platform/keptFiles';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { endAtServers } from '@/services/endAtServers';
import { forgetSession, holdsSession, type SessionTokens } from '@/services/session';
import type { PublicKeyBody } from '@/services/types/signIn';
import { Event } from '@/utils/Event';
import { getFcmToken, giveUpFcmToken, isFcmTokenMissing } from '@/utils/getFcmToken';
import { forgetLaunch } from '@/utils/launch';
import { currentNounce } from '@/utils/nounce';
import { runEach } from '@/utils/runEach';
import { within } from '@/utils/within';
import type { Loader } from '../types';
import { forgetUser } from './forgetUser';

/** The next person waits for the sign-in, not for the servers of the last one or for the push service. */
const LONGEST_WAIT_MS = 5000;

let forgotten: Promise<unknown> = Promise.resolve();
let told: Promise<unknown> = Promise.resolve();

/** The phone signs for nobody any more. The server learns what to strike out. */
const removeBiometricKey = async (): Promise<PublicKeyBody | undefined> => {
  if (!(await biometrics.keysExist())) return undefined;
  const nounce = await currentNounce().catch(() => null);
  await biometrics.deleteKeys();
  return { provider: 'rsa', nounce: nounce ?? undefined, signature: null, public_key: null };
};

const forgetHere = async (session: Promise<SessionTokens>) => {
  let withdrawal: PublicKeyBody | undefined;
  const tokens = await session;
  await runEach([
    async () => {
      withdrawal = await removeBiometricKey();
    },
    async () => {
      // Before a sign-in, a link waits for whoever comes.
      if (tokens.health || (await storage.getItem('user_uuid'))) await forgetLaunch();
    },
    async () => {
      // Whoever reads English goes on doing so.
      const language = currentLanguage();
      await storage.clear();
      await storage.setItem('userPreferredLanguage', language);
    },
    push.dismissAll,
    keptFiles.clear,
  ]);
  return { ...tokens, withdrawal };
};

/**
 * Ends whatever session this phone still holds, whoever's it was, and forgets its person: in sight at once, and in all
 * its stores when this resolves. The servers hear of it afterwards. The login of the previous generation of the app
 * stays, for its owner may still want to move over.
 */
export const logout = (): Loader => async (dispatch) => {
  const session = forgetSession();
  dispatch(forgetUser());
  Event.emit('UNSUBSCRIBE_MESSAGING');

  const ending = forgetHere(session);
  forgotten = Promise.all([forgotten, ending]);
  told = Promise.all([
    told,
    ending.then(async (former) => {
      if (!(await endAtServers(former))) await giveUpFcmToken().catch(() => undefined);
    }),
  ]);
  await ending;
};

/** For whoever comes back to the sign-in: a login may have been accepted and the rest have failed. */
export const logoutIfSignedIn = (): Loader => async (dispatch) => {
  await forgotten;
  if (await holdsSession()) await dispatch(logout());
};

/**
 * Every sign-in waits for this: what is still being forgotten would take the new person's entries along, and a server
 * that hears late of an earlier logout could take the new session for the old one.
 */
export const readyForSignIn = async (): Promise<void> => {
  await forgotten;
  const renewToken = async () => isFcmTokenMissing() && getFcmToken();
  await within(LONGEST_WAIT_MS, told.then(renewToken));
};
