import type { ApiFailure, ApiResult } from './types/core';

const TIMED_OUT = 408;
const TOO_MANY = 429;

type Reply = Pick<ApiFailure, 'status'> & { success: boolean; data?: unknown };

/** Whatever stands before the back end gives these answers too, to all that it lets through to nobody. */
const OF_A_GATEWAY = [403, 404];

/** A refusal of the back end says so in its own form. What a gateway says to a right PIN or code judges neither. */
const isOfBackEnd = (status: number, data: unknown): boolean => {
  if (typeof data === 'object' && data !== null && ('success' in data || 'error_code' in data)) return true;
  return typeof data !== 'string' && !OF_A_GATEWAY.includes(status);
};

/** The back end has understood the request and says no. */
export const isRefusal = ({ success, status, data }: Reply): boolean => {
  if (success) return false;
  if (!status) return !!(data as ApiFailure['data'])?.error_code;
  return status >= 400 && status < 500 && status !== TIMED_OUT && isOfBackEnd(status, data);
};

/** It has also looked at what was sent. A server in haste says no to whatever comes. */
export const isJudged = (reply: Reply): boolean => isRefusal(reply) && reply.status !== TOO_MANY;

/** It may have happened all the same: no answer came, or one from a server in trouble. */
export const isUnclear = (reply: Reply): boolean => !reply.success && !isRefusal(reply);

/** For a change that nobody can look up afterwards. */
export const withoutLook = async <Data>(sent: Promise<ApiResult<Data>>): Promise<ApiResult<Data>> => {
  const reply = await sent;
  return reply.success || isRefusal(reply) ? reply : { ...reply, isUnknown: true };
};
