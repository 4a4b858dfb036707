import { useCallback } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { ApiResult } from '@/services/types/core';
import { useRecords } from './useRecords';

/**
 * Loads ahead what another screen shows, and opens that screen with it: at once, or when it has come. A failure is
 * told in place of an empty screen. Keep `load` in a `useCallback`; without it the screen opens with nothing.
 */
export const useOpenWith = <Data>(
  load: (() => Promise<ApiResult<Data>>) | undefined,
  open: (data: Data | undefined) => void,
) => {
  const { data, isLoading, hasFailed } = useRecords(load, { silent: true });
  const request = useRequest();

  return useCallback(async () => {
    if (!load || (!isLoading && !hasFailed)) return open(data);
    const reply = await request(load);
    if (reply?.success) open(reply.data);
  }, [load, isLoading, hasFailed, data, open, request]);
};
