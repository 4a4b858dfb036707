import { isRefusal } from './isRefusal';
import { presentSession } from './session';
import type { ApiResult } from './types/core';

interface Making<Item> {
  /** What is to be made, with all that tells it from another. */
  of: unknown[];
  make: () => Promise<ApiResult>;
  list: () => Promise<ApiResult<Item[]>>;
  isIt: (item: Item) => boolean;
}

/** What each session has sent without learning what became of it. */
const unanswered = new WeakMap<object, Set<string>>();

/** Makes what must not be there twice. Where an earlier try got no clear answer, it looks first whether it arrived. */
export const makeOnce = async <Item>({ of, make, list, isIt }: Making<Item>): Promise<ApiResult> => {
  const open = unanswered.get(presentSession()) ?? new Set();
  unanswered.set(presentSession(), open);
  const key = JSON.stringify(of);

  if (open.has(key)) {
    const known = await list();
    if (!known.success) return known;
    const made = known.data.find(isIt);
    if (made) open.delete(key);
    if (made) return { success: true, data: made };
  }
  open.add(key);
  const reply = await make();
  if (reply.success || isRefusal(reply)) open.delete(key);
  return reply;
};
