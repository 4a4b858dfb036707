import type { ApiFailure, ApiResult } from './types/core';

const TIMED_OUT = 408;

type Reply = Pick<ApiFailure, 'status'> & { success: boolean; data?: unknown };

const hasCode = (data: unknown): boolean => !!(data as ApiFailure['data'] | null)?.error_code;

/** The back end has understood the request and says no. */
export const isRefusal = ({ success, status, data }: Reply): boolean =>
  !success && (status ? status >= 400 && status < 500 && status !== TIMED_OUT : hasCode(data));

/** It may have happened all the same: no answer came, or one from a server in trouble. */
export const isUnclear = (reply: Reply): boolean => !reply.success && !isRefusal(reply);

/** For a change that nobody can look up afterwards. */
export const withoutLook = async <Data>(sent: Promise<ApiResult<Data>>): Promise<ApiResult<Data>> => {
  const reply = await sent;
  return reply.success || isRefusal(reply) ? reply : { ...reply, isUnknown: true };
};
