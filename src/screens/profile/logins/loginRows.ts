/*
 * Turns the flat list of logins into the rows shown on screen. Contacts have a row whether linked
 * or not, whereas an account needs to be linked or offered. The order comes from the constants
 * here, not from the logins.
 */
import type { SocialProvider } from '@/platform/socialSignIn';
import type { LoginMethod } from '@/services/types/signIn';
import type { ContactProvider } from '../params';

export interface ContactRow {
  key: ContactProvider;
  title: string;
  /** Empty while none is linked. */
  value: string;
}

export interface SocialRow {
  key: SocialProvider;
  title: string;
  isConnect: boolean;
}

const contacts = [
  { key: 'mobile_no', title: 'setting.phoneNumber' },
  { key: 'email', title: 'setting.email' },
] as const;

const accounts = [
  { key: 'apple', title: 'Apple ID :' },
  { key: 'google', title: 'Google Account' },
] as const;

/**
 * With several logins of one provider, the first one counts.
 */
const find = (logins: LoginMethod[], key: string) => logins.find(({ provider }) => provider === key);

/**
 * A missing login and a login without `provider_id` both give an empty string.
 */
export const contactRows = (logins: LoginMethod[]): ContactRow[] =>
  contacts.map((row) => ({ ...row, value: find(logins, row.key)?.provider_id || '' }));

/** A linked account stays in sight wherever the person is, or nobody could unlink it. */
export const socialRows = (logins: LoginMethod[], offered: readonly SocialProvider[]): SocialRow[] =>
  accounts
    .map((row) => ({ ...row, isConnect: !!find(logins, row.key) }))
    .filter(({ key, isConnect }) => isConnect || offered.includes(key));
