import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useCovered } from '@/screens/appointment/components/useCovered';
import type { ApiResult } from '@/services/types/core';

/** A list that is asked for anew, under the loading modal, whenever the screen comes to the front. */
export const useFreshList = <Item>(ask: () => Promise<ApiResult<Item[]>>) => {
  const [{ items, hasFailed }, setState] = useState<{ items?: Item[]; hasFailed?: boolean }>({});
  const [isLoading, setLoading] = useState(true);
  const latest = useRef(0);
  const question = useRef(ask);

  const load = useCallback(() => {
    const mine = (latest.current += 1);
    setLoading(true);
    void question.current().then((reply) => {
      // A later question has been asked, or the screen has been left.
      if (mine !== latest.current) return;
      setState(reply.success ? { items: reply.data ?? [] } : { hasFailed: true });
      setLoading(false);
    });
    return () => {
      latest.current += 1;
      setLoading(false);
    };
  }, []);
  useFocusEffect(load);
  useCovered(isLoading);

  return { items, hasFailed, retry: () => void load() };
};
