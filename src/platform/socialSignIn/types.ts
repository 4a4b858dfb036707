import type { Outcome } from '../outcome';

export type SocialProvider = 'apple' | 'google';

export interface SocialAccount {
  /** Proves to the server who signed in: Apple's identity token, Google's access token. */
  token: string;
  email?: string;
  firstname?: string;
  lastname?: string;
}

/** "denied" when the provider let the person in and yet gave no token. */
export type SocialAnswer =
  { outcome: 'done'; account: SocialAccount } | { outcome: Exclude<Outcome, 'done'>; account?: undefined };

/** The person's account at another company. It never rejects. */
export interface SocialSignIn {
  /** Apple's sign-in belongs to its own phones. */
  providers: readonly SocialProvider[];
  /** Always lets the person choose the account, whichever was used last. */
  signIn(provider: SocialProvider): Promise<SocialAnswer>;
}
