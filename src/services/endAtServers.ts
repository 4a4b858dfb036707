import { settings } from '@/utils/settings';
import { exchange, jsonHeaders } from './exchange';
import type { SessionTokens } from './session';
import type { ApiResult } from './types/core';
import type { PublicKeyBody, SignInTokens } from './types/signIn';
import { withDevice } from './withDevice';

/** The person has left already, and the next one may be waiting. */
const LONGEST_MS = 5000;

interface Ending extends SessionTokens {
  /** Withdraws the key by which this phone signed for the person. */
  withdrawal?: PublicKeyBody;
}

/**
 * Tells the servers of a logout, in the name of a session that this device has forgotten by now. False when the one that
 * sends the person's messages has not agreed to it.
 */
export const endAtServers = async ({ health, signIn, signInRefresh, withdrawal }: Ending): Promise<boolean> => {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_MS);

  const caller = (baseURL?: string) => async (token: string, method: 'POST' | 'PUT', url: string, data: object) => {
    const answer = await exchange({ baseURL, headers: jsonHeaders(token), method, url, data, signal: patience.signal });
    return answer.failure ?? (answer.body as ApiResult<SignInTokens | undefined>);
  };

  const endHealth = async (token: string) => {
    const ask = caller(settings.api_url);
    if (withdrawal) await ask(token, 'PUT', '/user-api/users/me/logins/rsa', withdrawal);
    return ask(token, 'POST', '/user-api/logout', withDevice());
  };

  const endSignIn = async (token: string) => {
    const ask = caller(settings.qar_url);
    const reply = await ask(token, 'POST', '/user-api/logout', withDevice());
    if (!('status' in reply) || reply.status !== 401) return;
    // Its tokens are short-lived: an outdated one would leave the session open there.
    const renewed = await ask(token, 'POST', '/user-api/refresh', { refresh_token: signInRefresh });
    const next = renewed.success && renewed.data?.access_token;
    if (next) await ask(next, 'POST', '/user-api/logout', withDevice());
  };

  const [reply] = await Promise.all([health ? endHealth(health) : undefined, signIn ? endSignIn(signIn) : undefined]);
  clearTimeout(timer);
  return !reply || reply.success === true;
};
