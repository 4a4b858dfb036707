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
