import { socialAccounts } from './data/people';
import { Refusal } from './routes';
import type { Login, World } from './world';

const TOKEN = /^sandbox:(apple|google):(.+)$/;

/** Stands for the check that Apple or Google would do: the token names the account that the person chose. */
export const socialLogin = (world: World, provider: 'apple' | 'google', token: unknown): Login => {
  const [, by, id] = TOKEN.exec(String(token)) ?? [];
  const known = socialAccounts.some(({ account }) => account === id) || world.people.some(({ name }) => name === id);
  if (by !== provider || !known) throw new Refusal(401, 'LOGIN_FAILED');
  return { provider, id };
};
