import type { ApiFailure } from './types/core';

const TIMED_OUT = 408;

/** The back end has understood the request and says no. Any other failure leaves open what has become of it. */
export const isRefusal = ({ success, status = 0 }: Pick<ApiFailure, 'status'> & { success: boolean }): boolean =>
  !success && status >= 400 && status < 500 && status !== TIMED_OUT;
