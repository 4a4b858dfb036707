import type { ApiFailure } from '@/services/types/core';
import { userService } from '@/services/userService';

/**
 * Once the session has ended, no PIN is right any more. A refused check alone does not tell the two apart; the answer
 * to any other request does, and the app then leads to the sign-in.
 */
export const askForSession = ({ status }: ApiFailure) => {
  if (status === 401) void userService.GET_USER();
};
