import { isJudged } from '@/services/isRefusal';
import type { ApiFailure } from '@/services/types/core';

const SUSPENDED = 'LOGIN_USER_INACTIVE';

/**
 * Only an answer judges a PIN or a signature. No network, or a server in trouble or in haste, says nothing about it, and
 * to a suspended account any of them is refused.
 */
export const isPinRefused = (reply: ApiFailure): boolean =>
  reply.data?.error_code !== SUSPENDED && (reply.status ? isJudged(reply) : !reply.error);
