import { consentService } from '@/services/consentService';
import type { ApiFailure } from '@/services/types/core';
import { getAge } from '@/utils/format';

const OLD_ENOUGH = 20;

type Settled = { success: true; isToAsk: boolean } | ApiFailure;

/**
 * Settles what somebody new has not answered yet. Who is old enough is asked; for anybody younger every code is
 * refused.
 */
export const settleMarketing = async (birthDate?: string | null): Promise<Settled> => {
  const reply = await consentService.GET_CONSENTS('marketing');
  if (reply.success && reply.data?.document?.consented_at) return { success: true, isToAsk: false };
  if (getAge(birthDate) >= OLD_ENOUGH) return { success: true, isToAsk: true };
  if (!reply.success) return reply;

  const codes = (reply.data?.codes ?? []).map(({ code }) => ({ code, is_approved: false }));
  const saved = codes.length ? await consentService.PUT_CONSENTS('marketing', { codes }) : reply;
  return saved.success ? { success: true, isToAsk: false } : saved;
};
