import { type LoadOptions, type Nothing, useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { ApiResult } from '@/services/types/core';

/**
 * Loads ahead what another screen shows, and opens that screen with it: at once, or when it has come. A failure is
 * told in place of an empty screen. Without `args` the screen opens with nothing.
 */
export const useOpenWith = <Args extends unknown[], Data>(
  load: (...args: Args) => Promise<ApiResult<Data>>,
  args: NoInfer<Args> | Nothing,
  open: (data?: Data) => void,
  options?: LoadOptions,
) => {
  const { data } = useLoad(load, args, options);
  const request = useRequest();
  return async () => {
    if (!args || data !== undefined) return open(data);
    const reply = await request(() => load(...args));
    if (reply?.success) open(reply.data);
  };
};
