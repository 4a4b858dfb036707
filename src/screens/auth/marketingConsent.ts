import { answerAll, isOldEnough } from '@/screens/shared/consents/answers';
import { consentService } from '@/services/consentService';
import type { ApiFailure } from '@/services/types/core';

type Settled = { success: true; isToAsk: boolean } | ApiFailure;

/**
 * Settles what somebody new has not answered yet. Who is old enough is asked; for anybody younger every code is
 * refused.
 */
export const settleMarketing = async (birthDate?: string | null): Promise<Settled> => {
  const reply = await consentService.GET_CONSENTS('marketing');
  if (reply.success && reply.data?.document?.consented_at) return { success: true, isToAsk: false };
  if (isOldEnough(birthDate)) return { success: true, isToAsk: true };
  if (!reply.success) return reply;

  const codes = reply.data?.codes ?? [];
  const saved = codes.length ? await answerAll('marketing', codes, false) : reply;
  return saved.success ? { success: true, isToAsk: false } : saved;
};
