import { within } from '@/utils/within';
import { isUnclear } from './isRefusal';
import { ofSession, whileSignedIn } from './session';
import type { ApiResult } from './types/core';

/** Answers with what stands there once it has happened, and with nothing as long as it has not. */
export type Look<Data> = () => Promise<ApiResult<Data | undefined>>;

interface Deed<Data, Try> {
  /** What is done, with all that tells it from another. */
  of: unknown[];
  /** What this try says in its own way: another time for the same appointment. */
  as?: Try;
  send: () => Promise<ApiResult<Data>>;
  /** Gets each try that may have arrived. */
  look: (tries: Try[]) => ReturnType<Look<Data>>;
}

/** Nobody waits a second minute for an answer after the first one. */
const LOOK_MS = 15_000;
const GONE = 404;

/** The tries of which nobody knows what became. */
const unanswered = ofSession(() => new Map<string, unknown[]>());

/**
 * Sends what must not happen twice, and what must not be told wrongly. After a lost answer it looks whether the thing
 * has happened, at once and before every retry, which makes the request idempotent.
 */
export const doOnce = async <Data, Try = undefined>({ of, as, send, look }: Deed<Data, Try>) => {
  const valid = whileSignedIn();
  const open = unanswered();
  const key = JSON.stringify(of);
  const earlier = (open.get(key) ?? []) as Try[];
  const tries = [...earlier, as as Try];

  const find = async (): Promise<ApiResult<Data | undefined>> => {
    const known = (await valid(within(LOOK_MS, look(tries)))) ?? { success: false as const };
    // A refusal to look refuses nothing of what was sent.
    if (!known.success) return { success: false, isUnknown: true };
    if (known.data) open.delete(key);
    return known;
  };

  if (open.has(key)) {
    const known = await find();
    if (!known.success || known.data) return known as ApiResult<Data>;
  }
  open.set(key, tries);
  const reply = await send();
  // An earlier try may be why this one is refused, and stays in question.
  const isOpen = !reply.success && (isUnclear(reply) || earlier.length > 0);
  if (!isOpen) open.delete(key);
  // Where there is nothing, the network may have repeated a request that had done it.
  if (reply.success || !(isOpen || reply.status === GONE)) return reply;
  const known = await find();
  if (known.success) return known.data ? (known as ApiResult<Data>) : reply;
  // A refusal that tells nothing must not be taken for one that does.
  return isUnclear(reply) ? { ...reply, ...known } : known;
};

/** Looks for what was made. */
export const isThere =
  <Item>(list: () => Promise<ApiResult<Item[]>>, isIt: (item: Item) => boolean): Look<Item> =>
  async () => {
    const known = await list();
    return known.success ? { success: true, data: known.data.find(isIt) } : known;
  };

/** Looks whether something has become what was wanted. */
export const isSo =
  <Item>(get: () => Promise<ApiResult<Item>>, holds: (item: Item) => boolean): Look<Item> =>
  async () => {
    const known = await get();
    return known.success ? { success: true, data: holds(known.data) ? known.data : undefined } : known;
  };

/** Looks whether the heart is as the person wants it. */
export const isLiked = <Item extends { me?: { like_at?: string | null } | null }>(
  get: () => Promise<ApiResult<Item>>,
  likeAt: string | null,
): Look<Item> => isSo(get, ({ me }) => !!me?.like_at === !!likeAt);

/** Looks whether what was taken away is still there. */
export const isGone =
  <Item>(list: () => Promise<ApiResult<Item[]>>, isIt: (item: Item) => boolean): Look<true> =>
  async () => {
    const known = await list();
    return known.success ? { success: true, data: known.data.some(isIt) ? undefined : true } : known;
  };
