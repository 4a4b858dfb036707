import type { ApiFailure } from '@/services/types/core';

/** Only an answer judges a PIN or a signature. No network, or a server in trouble, says nothing about it. */
export const isRefusal = ({ status, error }: ApiFailure): boolean => (status ? status < 500 : !error);
