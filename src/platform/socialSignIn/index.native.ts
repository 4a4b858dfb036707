/*
 * Signs a person in with Apple or Google through their native libraries and turns each ending into
 * an outcome. `signIn` looks up the provider's way in a table and waits for it. The ways
 * themselves answer "done", "denied" or "cancelled"; what they throw is sorted in one catch.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { Platform } from 'react-native';
import type { SocialAnswer, SocialProvider, SocialSignIn } from './types';

export type { SocialAccount, SocialAnswer, SocialProvider, SocialSignIn } from './types';

const READ_EMAIL = 'https://www.googleapis.com/auth/userinfo.email';

/**
 * Apple gives email and name only when the person first approves the app. Later answers carry the
 * token alone, with the other fields undefined.
 */
const withApple = async (): Promise<SocialAnswer> => {
  const { EMAIL, FULL_NAME } = AppleAuthenticationScope;
  const { identityToken, email, fullName } = await signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  if (!identityToken) return { outcome: 'denied' };
  return {
    outcome: 'done',
    account: {
      token: identityToken,
      email: email ?? undefined,
      firstname: fullName?.givenName ?? undefined,
      lastname: fullName?.familyName ?? undefined,
    },
  };
};

const withGoogle = async (): Promise<SocialAnswer> => {
  GoogleSignin.configure({ scopes: [READ_EMAIL] });
  // A remembered account could be taken again without a question, so it is signed out first.
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
  await GoogleSignin.signIn();
  // After that sign-out a current user can only come from this sign-in; none means that the person
  // turned back.
  const person = GoogleSignin.getCurrentUser();
  if (!person) return { outcome: 'cancelled' };
  const { accessToken } = await GoogleSignin.getTokens();
  if (!accessToken) return { outcome: 'denied' };
  const { email, givenName, familyName } = person.user;
  return {
    outcome: 'done',
    account: { token: accessToken, email, firstname: givenName ?? undefined, lastname: familyName ?? undefined },
  };
};

const WAYS: Record<SocialProvider, () => Promise<SocialAnswer>> = { apple: withApple, google: withGoogle };

export const socialSignIn: SocialSignIn = {
  providers: Platform.OS === 'ios' ? ['apple', 'google'] : ['google'],
  async signIn(provider) {
    try {
      // Without `await` a rejection would slip past the catch below.
      return await WAYS[provider]();
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string };
      if (code === 'ERR_REQUEST_CANCELED') return { outcome: 'cancelled' };
      console.warn(`No sign-in with ${provider}:`, code, message);
      return { outcome: 'unavailable' };
    }
  },
};
