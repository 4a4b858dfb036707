import { useCallback, useEffect, useRef, useState } from 'react';
import { useCovered } from '@/hooks/useCovered';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { setModalErrorText } from '@/store/modal';

/** What a screen asks for when it opens, under the loading modal. A failure is told, and the screen offers `retry`. */
export const useLoaded = <Data>(name: string, load: () => Promise<ApiResult<Data>>) => {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<{ data?: Data; hasFailed?: boolean }>({});
  const latest = useRef(load);
  const isLeft = useRef(false);

  const ask = useCallback(async () => {
    const reply = await latest.current();
    if (isLeft.current) return;
    // An answer without content is none: the screen would wait for it for ever.
    if (reply.success && reply.data) setState({ data: reply.data });
    else {
      logFailure(name, reply);
      setState({ hasFailed: true });
      dispatch(
        setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
      );
    }
  }, [name, dispatch]);

  useEffect(() => {
    isLeft.current = false;
    void ask();
    return () => {
      isLeft.current = true;
    };
  }, [ask]);

  useCovered(!state.data && !state.hasFailed);

  return {
    ...state,
    retry: () => {
      setState({});
      void ask();
    },
  };
};
