import type { LoginMethod, MaskedContact } from '@/services/types/signIn';

export interface KnownLogin extends LoginMethod {
  masked_mobile_no?: MaskedContact | null;
  masked_email?: MaskedContact | null;
}

const TITLES = {
  mobile_no: 'login.forgetPin.verifyWithPhone',
  email: 'login.forgetPin.verifyWithEmail',
  apple: 'login.forgetPin.verifyWithAppleId',
  google: 'login.forgetPin.verifyWithGoogleId',
};

export interface LoginRow {
  provider: keyof typeof TITLES;
  title: string;
  /** Enough of the phone number or address to recognise it. */
  contact?: string | null;
  login: KnownLogin;
}

const ORDER = Object.keys(TITLES) as LoginRow['provider'][];

/** One row for each way to sign in that this device offers, always in the same order. */
export const mapPositionList = (logins?: KnownLogin[] | null, hasApple = true): LoginRow[] =>
  ORDER.filter((provider) => hasApple || provider !== 'apple').flatMap((provider) => {
    const login = logins?.find((one) => one.provider === provider);
    if (!login) return [];
    const contact = { mobile_no: login.masked_mobile_no, email: login.masked_email, apple: null, google: null }[
      provider
    ];
    return [{ provider, title: TITLES[provider], contact: contact?.masked, login }];
  });
