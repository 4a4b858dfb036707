import { isRefusal } from '@/services/isRefusal';
import type { ApiResult } from '@/services/types/core';

/** The hospital may have done it all the same: no answer came, or one from a server in trouble. */
export const isUnclear = (reply: ApiResult): boolean =>
  !reply.success && !isRefusal(reply) && (!!reply.status || !reply.data?.error_code);
