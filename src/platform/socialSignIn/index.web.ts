/*
 * Offers the sandbox's accounts in an alert and answers with a token made from the chosen one.
 * `signIn` fetches the list, and `choose` turns the pressed button into the outcome. A failed
 * request or unreadable JSON ends as "unavailable".
 */
import { showAlert } from '../alert';
import type { SocialAccount, SocialAnswer, SocialProvider, SocialSignIn } from './types';

export type { SocialAccount, SocialAnswer, SocialProvider, SocialSignIn } from './types';

type Offered = Omit<SocialAccount, 'token'> & { account: string };

const TITLES: Record<SocialProvider, string> = { apple: 'Apple', google: 'Google' };

const choose = (provider: SocialProvider, accounts: Offered[]): Promise<SocialAnswer> =>
  new Promise((resolve) => {
    showAlert(TITLES[provider], 'Choose an account', [
      ...accounts.map(({ account, ...person }) => ({
        text: person.email ?? account,
        // For Apple and the account "a1" the token is "sandbox:apple:a1". The bare `account` is
        // taken out of `person`, so it reaches the answer only inside the token.
        onPress: () => resolve({ outcome: 'done', account: { ...person, token: `sandbox:${provider}:${account}` } }),
      })),
      { text: 'Cancel', style: 'cancel', onPress: () => resolve({ outcome: 'cancelled' }) },
    ]);
  });

/** The sandbox says which accounts there are, and accepts the tokens that name them. */
export const socialSignIn: SocialSignIn = {
  providers: ['apple', 'google'],
  async signIn(provider) {
    try {
      const reply = await fetch('/sandbox/accounts');
      return await choose(provider, (await reply.json()) as Offered[]);
    } catch {
      return { outcome: 'unavailable' };
    }
  },
};
