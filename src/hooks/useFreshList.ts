import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { ApiResult } from '@/services/types/core';
import { useCovered } from './useCovered';

/**
 * A list that is asked for anew, under the loading modal, whenever the screen comes to the front, and quietly when the
 * app does: somebody may have agreed to something meanwhile, or no longer.
 */
export const useFreshList = <Item>(ask: () => Promise<ApiResult<Item[]>>) => {
  const [{ items, hasFailed }, setState] = useState<{ items?: Item[]; hasFailed?: boolean }>({});
  const [isLoading, setLoading] = useState(true);
  const latest = useRef(0);
  const question = useRef(ask);

  const load = useCallback((isQuiet = false) => {
    const mine = (latest.current += 1);
    if (!isQuiet) setLoading(true);
    void question.current().then((reply) => {
      // A later question has been asked, or the screen has been left.
      if (mine !== latest.current) return;
      if (reply.success) setState({ items: reply.data ?? [] });
      else setState((before) => (isQuiet && before.items ? before : { hasFailed: true }));
      setLoading(false);
    });
  }, []);
  useFocusEffect(
    useCallback(() => {
      load();
      const returning = AppState.addEventListener('change', (state) => {
        if (state === 'active') load(true);
      });
      return () => {
        latest.current += 1;
        setLoading(false);
        returning.remove();
      };
    }, [load]),
  );
  useCovered(isLoading);

  return { items, hasFailed, retry: () => load() };
};
