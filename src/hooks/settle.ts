import type { ApiFailure } from '@/services/types/core';

/** Whatever goes wrong on the way, an exception too, is a failure like any other. */
export const settle = async <Result extends { success: boolean }>(
  call: () => Promise<Result>,
): Promise<Result | ApiFailure> => {
  try {
    return (await call()) ?? { success: false };
  } catch (error) {
    return { success: false, error };
  }
};
