import type { ApiFailure } from '@/services/types/core';

const TIMED_OUT = 408;
const TOO_MANY = 429;
const SUSPENDED = 'LOGIN_USER_INACTIVE';

/**
 * Only an answer judges a PIN or a signature. No network, or a server in trouble or in haste, says nothing about it, and
 * to a suspended account any of them is refused.
 */
export const isPinRefused = ({ status, data, error }: ApiFailure): boolean =>
  status ? status < 500 && status !== TIMED_OUT && status !== TOO_MANY && data?.error_code !== SUSPENDED : !error;
