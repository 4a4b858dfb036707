import type { ApiFailure } from '@/services/types/core';

const TIMED_OUT = 408;

/** The back end has understood the request and says no. Any other failure says nothing about the invoice. */
export const isRefusal = ({ success, status = 0 }: Pick<ApiFailure, 'status'> & { success: boolean }): boolean =>
  !success && status >= 400 && status < 500 && status !== TIMED_OUT;
