import type { ApiFailure } from '@/services/types/core';

const TIMED_OUT = 408;
const TOO_MANY = 429;

/** Only an answer judges a PIN or a signature. No network, or a server in trouble or in haste, says nothing about it. */
export const isPinRefused = ({ status, error }: ApiFailure): boolean =>
  status ? status < 500 && status !== TIMED_OUT && status !== TOO_MANY : !error;
