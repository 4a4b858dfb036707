import type { ApiResult } from '@/services/types/core';
import type { LoginMethod, MergeableLogin } from '@/services/types/signIn';

export interface LoginGroup {
  provider: string;
  logins: Omit<MergeableLogin, 'provider'>[];
}

/** What the person chose, by sign-in method. */
export type Choices = Record<string, string | null | undefined>;

const entriesOf = (reply?: ApiResult<LoginMethod[]> | []): MergeableLogin[] =>
  reply && 'data' in reply && Array.isArray(reply.data) ? reply.data : [];

/** The logins by sign-in method. The method just used offers only what its accounts use now. */
export const transformApiResponseByUser = (
  reply: ApiResult<LoginMethod[]> | [] | undefined,
  currentProvider: string,
): LoginGroup[] => {
  const groups = new Map<string, LoginGroup>();
  for (const { provider, ...login } of entriesOf(reply)) {
    const group = groups.get(provider) ?? { provider, logins: [] };
    groups.set(provider, group);
    if (provider !== currentProvider || login.is_primary) group.logins.push(login);
  }
  return [...groups.values()];
};

/** The method just used comes first. One without a login offers no choice. */
export const shownGroups = (groups: LoginGroup[], currentProvider: string): LoginGroup[] => {
  const isCurrent = ({ provider }: LoginGroup) => provider === currentProvider;
  const filled = groups.filter(({ logins }) => logins.length);
  return [...filled.filter(isCurrent), ...filled.filter((group) => !isCurrent(group))];
};

export const firstChoices = (groups: LoginGroup[]): Choices =>
  Object.fromEntries(
    groups.map(({ provider, logins }) => [provider, logins.find(({ is_primary }) => is_primary)?.provider_id]),
  );

/** A method without a choice is left out. */
export const selectionsOf = (groups: LoginGroup[], choices: Choices): LoginMethod[] =>
  groups.flatMap(({ provider, logins }) => {
    const chosen = logins.find(({ provider_id }) => !!provider_id && provider_id === choices[provider]);
    return chosen ? [{ provider, provider_id: chosen.provider_id }] : [];
  });

export const countAccounts = (reply?: ApiResult<LoginMethod[]> | []): number =>
  new Set(entriesOf(reply).flatMap(({ user_uuid }) => user_uuid ?? [])).size;
