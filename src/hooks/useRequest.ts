import { useCallback, useRef } from 'react';
import { presentSession } from '@/services/session';
import { isJudged } from '@/services/isRefusal';
import type { ApiFailure } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { type LoadingOptions, useLoadingModal } from './useLoadingModal';
import { settle } from './settle';
import { type Outcome, useWhenInFront } from './useWhenInFront';

export interface RequestOptions {
  /** Titles of the failure by the server's `error_code`, where it has one of its own. */
  errors?: Record<string, string>;
  /** The title of every other refusal. */
  title?: string;
  description?: string;
  /** What nobody knows when a change had no clear answer and no look has helped. */
  unsure?: string;
  /** The screen tells the failure itself, but not what is `unsure`. */
  silent?: boolean;
  /** What has been done, for whoever has left the screen for good before that could show it. */
  done?: Pick<Outcome, 'title' | 'des'>;
}

/**
 * Sends what the person has asked for: one at a time, behind the loading modal, and a failure is told.
 * Resolves to what `call` answers, or to nothing when an earlier press is still being served. It also resolves to
 * nothing once it has told that nobody knows whether a change has happened: the screen stays for another try.
 * Several calls that belong to one press go into one `call`.
 */
export const useRequest = (options?: LoadingOptions) => {
  const dispatch = useAppDispatch();
  const openLoading = useLoadingModal(options);
  const whenInFront = useWhenInFront();
  /** The session whose request runs: one that a sign-out has cut off never ends. */
  const running = useRef<object>(undefined);

  return useCallback(
    async <Result extends { success: boolean }>(
      call: () => Promise<Result>,
      { errors, title, description, silent, unsure, done }: RequestOptions = {},
    ): Promise<Result | ApiFailure | undefined> => {
      const session = presentSession();
      if (running.current === session) return undefined;
      running.current = session;
      const lift = openLoading();

      const result = await settle(call);
      if (running.current === session) running.current = undefined;
      lift();

      if (result.success) {
        if (done) whenInFront(() => undefined, { type: 'success', ...done });
        return result;
      }
      const failure = result as ApiFailure;
      const known = errors?.[failure.data?.error_code ?? ''];
      if (failure.isUnknown && !known && (unsure || !silent)) {
        dispatch(tellFailure({ title: unsure ?? 'app.unsure.saved', description: 'app.unsure.tryAgain' }));
        return undefined;
      }
      // Unless the back end has looked at it nothing has been refused, a typed code least of all.
      const ofRefusal = isJudged(failure) ? title : undefined;
      if (!silent) dispatch(tellFailure({ title: known ?? ofRefusal, description }));
      return result;
    },
    [dispatch, openLoading, whenInFront],
  );
};
