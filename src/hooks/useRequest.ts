import { useCallback, useRef } from 'react';
import { presentSession } from '@/services/session';
import type { ApiFailure } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { type LoadingOptions, useLoadingModal } from './useLoadingModal';
import { settle } from './settle';

export interface RequestOptions {
  /** Titles of the failure by the server's `error_code`, where it has one of its own. */
  errors?: Record<string, string>;
  /** The title of every other failure. */
  title?: string;
  description?: string;
  /** The screen tells the failure itself. */
  silent?: boolean;
}

/**
 * Sends what the person has asked for: one at a time, behind the loading modal, and a failure is told.
 * Resolves to what `call` answers, or to nothing when an earlier press is still being served.
 * Several calls that belong to one press go into one `call`.
 */
export const useRequest = (options?: LoadingOptions) => {
  const dispatch = useAppDispatch();
  const openLoading = useLoadingModal(options);
  /** The session whose request runs: one that a sign-out has cut off never ends. */
  const running = useRef<object>(undefined);

  return useCallback(
    async <Result extends { success: boolean }>(
      call: () => Promise<Result>,
      { errors, title, description, silent }: RequestOptions = {},
    ): Promise<Result | ApiFailure | undefined> => {
      const session = presentSession();
      if (running.current === session) return undefined;
      running.current = session;
      const lift = openLoading();

      const result = await settle(call);
      if (running.current === session) running.current = undefined;
      lift();

      if (!result.success && !silent) {
        const code = (result as ApiFailure).data?.error_code ?? '';
        dispatch(tellFailure({ title: errors?.[code] ?? title, description }));
      }
      return result;
    },
    [dispatch, openLoading],
  );
};
