import { isRefusal } from './isRefusal';
import type { ApiResult } from './types/core';

const expecting =
  (holds: (data: unknown) => boolean) =>
  async <Data>(request: Promise<ApiResult<Data | undefined>>): Promise<ApiResult<Data>> => {
    const answer = await request;
    if (!answer.success || holds(answer.data)) return answer as ApiResult<Data>;
    return { success: false, error: 'The answer lacks its data.' };
  };

/*
 * An operation whose callers need what the server answers puts one of these round its request: a success without it, or
 * with something else in its place, is a failure like any other, and nobody further up has to look.
 */

export const list: <Item>(request: Promise<ApiResult<Item[] | undefined>>) => Promise<ApiResult<Item[]>> = expecting(
  Array.isArray,
);

/** An empty record may come as an empty list. */
export const record = expecting((data) => typeof data === 'object' && data !== null);

/** Where there is no record, some servers send nothing and some an empty list. Both become null. */
export const recordOrNone = async <Data extends object>(
  request: Promise<ApiResult<Data | null | undefined>>,
): Promise<ApiResult<Data | null>> => {
  const answer = await request;
  if (!answer.success) return answer;
  return { ...answer, data: Object.keys(answer.data ?? {}).length ? (answer.data as Data) : null };
};

const GONE = [403, 404];

/** What the back end no longer has, or not for this person, becomes null: another try would not bring it back. */
export const unlessGone = async <Data>(request: Promise<ApiResult<Data>>): Promise<ApiResult<Data | null>> => {
  const answer = await request;
  const isGone = !answer.success && isRefusal(answer) && GONE.includes(answer.status ?? 0);
  return isGone ? { success: true, data: null } : answer;
};
