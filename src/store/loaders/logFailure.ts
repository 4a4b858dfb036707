import type { ApiFailure } from '@/services/types/core';

/** A failed result holds its whole request, the bearer token included: only these parts may reach the console. */
export const logFailure = (loader: string, failure: unknown): void => {
  const reply = (failure ?? {}) as Partial<ApiFailure>;
  console.warn(`${loader} failed`, { status: reply.status, error_code: reply.data?.error_code });
};
