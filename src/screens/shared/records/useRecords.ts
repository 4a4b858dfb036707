import { useCallback, useEffect, useRef, useState } from 'react';
import { useCover } from '@/hooks/useCover';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { setModalErrorText } from '@/store/modal';

interface Options {
  /** Loads beside something else: neither the loading modal nor a message of failure shows. */
  silent?: boolean;
  /** Only the screen tells of a failure. */
  noMessage?: boolean;
}

/**
 * Loads what a screen shows: at once, and again whenever `load` is another function, so keep it in a `useCallback`.
 * From that moment the earlier records are gone, and an answer that still comes for them is dropped: nobody sees
 * the records of another person or hospital. Without `load` there is nothing to show.
 */
export const useRecords = <Data>(
  load: (() => Promise<ApiResult<Data>>) | undefined,
  { silent, noMessage = silent }: Options = {},
) => {
  const dispatch = useAppDispatch();
  const cover = useCover();
  const wanted = useRef<typeof load>(undefined);
  const [answer, setAnswer] = useState<{ to: typeof load; data?: Data; hasFailed: boolean }>();

  const reload = useCallback(async (): Promise<void> => {
    wanted.current = load;
    if (!load) return;
    const ask = async () => {
      setAnswer(undefined);
      const reply = await load();
      if (wanted.current !== load) return;
      setAnswer({ to: load, data: reply.success ? reply.data : undefined, hasFailed: !reply.success });
      if (!reply.success && !noMessage) {
        dispatch(
          setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
        );
      }
    };
    await (silent ? ask() : cover(ask));
  }, [load, silent, noMessage, cover, dispatch]);

  useEffect(() => {
    void reload();
    return () => {
      wanted.current = undefined;
    };
  }, [reload]);

  const current = load && answer?.to === load ? answer : undefined;
  return { data: current?.data, hasFailed: !!current?.hasFailed, isLoading: !!load && !current, reload };
};
