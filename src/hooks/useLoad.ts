import { useCallback, useEffect, useRef, useState } from 'react';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { tellFailure } from '@/store/modal';
import { settle } from './settle';
import { useLoadingWhile } from './useLoadingWhile';

export interface LoadOptions<Args = never> {
  /** Lays the loading modal over the screen while it waits. */
  covers?: boolean;
  /** A failure shows on a card above the screen: for a page that does not say it itself. */
  card?: boolean;
  /**
   * What answers another question stays in sight until this one is answered, if the two differ in the last argument
   * alone: another hospital's list is another list. Not for what belongs to a person.
   */
  keeps?: boolean;
  /** The server may have nothing to tell, then `data` is null. Otherwise an answer without data is a failure. */
  mayBeNone?: boolean;
  /** What the answer hangs on besides the arguments: once that changes, the question is another one. */
  dependsOn?: unknown;
  /** What to ask for when somebody looks again. */
  again?: Args | Nothing;
  /** What the log calls it, if the request does not say. */
  name?: string;
}

export type Loaded<Data> = ReturnType<typeof useLoad<[], Data>>;

/** Stands in place of the arguments when there is nothing to ask for. */
export type Nothing = undefined | null | false | '' | 0;

interface Answer<Data> {
  to: string;
  about: string;
  data?: Data;
  hasFailed?: boolean;
  isAskedAnew?: boolean;
}

/**
 * What a screen shows. `args` hold all that tells one question from another, so `request` stands outside of the
 * component: with other arguments the old answer is gone at once, and no late one replaces a newer one (no race).
 */
export const useLoad = <Args extends unknown[], Data>(
  request: (...args: Args) => Promise<ApiResult<Data>>,
  args: NoInfer<Args> | Nothing,
  options: LoadOptions<NoInfer<Args>> = {},
) => {
  const dispatch = useAppDispatch();
  const question = args ? JSON.stringify([args, options.dependsOn]) : undefined;
  const about = JSON.stringify(args && args.slice(0, -1));
  const [answer, setAnswer] = useState<Answer<Data>>();
  const isAnswered = answer?.to === question;
  const known =
    question !== undefined && (isAnswered || (options.keeps && answer?.about === about)) ? answer : undefined;

  const present = { request, args, question, about, ...options, isShown: isAnswered && answer?.data !== undefined };
  const latest = useRef(present);
  useEffect(() => {
    latest.current = present;
  });
  const asked = useRef(0);
  const answered = useRef(0);

  const ask = useCallback(
    async (way: 'first' | 'again' | 'quietly'): Promise<void> => {
      const own = (asked.current += 1);
      const { request, args, question, about, again } = latest.current;
      if (question === undefined) return;
      const reply = await settle(() => request(...(((way !== 'first' && again) || args) as Args)));
      if (own < answered.current) return;
      const { card, isShown, mayBeNone, name = request.name } = latest.current;
      const data = (reply.success ? reply.data : undefined) ?? undefined;
      if (reply.success && (mayBeNone || data !== undefined)) {
        answered.current = own;
        return setAnswer({ to: question, about, data: data ?? (null as Data) });
      }
      if (own < asked.current) return;
      logFailure(name, reply);
      setAnswer((before) => ({
        ...(before?.to === question && { data: before.data }),
        to: question,
        about,
        hasFailed: true,
      }));
      // A page that goes on showing what it has does not say that anything has failed.
      if (isShown ? way !== 'quietly' : card) dispatch(tellFailure());
    },
    [dispatch],
  );

  useEffect(() => {
    void ask('first');
    return () => {
      // Nobody waits for the answer any more.
      answered.current = asked.current += 1;
    };
  }, [question, ask]);

  const isLoading = question !== undefined && (!isAnswered || !!answer?.isAskedAnew);
  useLoadingWhile(!!options.covers && isLoading);

  return {
    data: known?.data,
    /** There is nothing to show: the page says so and offers to `reload`. */
    hasFailed: !!known?.hasFailed && known.data === undefined,
    /** Somebody waits, with or without an earlier answer in sight. */
    isLoading,
    /** The page itself shows that it waits: there is nothing else in sight, and no loading modal. */
    isWaiting: isLoading && known?.data === undefined && !options.covers,
    reload: useCallback(() => {
      setAnswer((before) => before && { ...before, hasFailed: false, isAskedAnew: true });
      return ask('again');
    }, [ask]),
    /** Looks again without a sign of it. */
    refresh: useCallback(() => ask('quietly'), [ask]),
  };
};
