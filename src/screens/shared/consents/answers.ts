import { consentService } from '@/services/consentService';
import type { ApiResult, ConsentCode, ConsentRecord, Id } from '@/services/types/core';
import { getAge } from '@/utils/format';

const OLD_ENOUGH = 20;

/** Whoever is younger is not asked about marketing. */
export const isOldEnough = (birthDate?: string | null): boolean => getAge(birthDate) >= OLD_ENOUGH;

/** One answer to every code. */
export const answerAll = (key: ConsentRecord['key'], codes: ConsentCode[], is_approved: boolean) =>
  consentService.PUT_CONSENTS(key, { codes: codes.map(({ code }) => ({ code, is_approved })) });

/** The terms, and what a caregiver may see, are one code, whatever else the record lists. */
export const answerFirst = async (
  key: 'term' | 'family',
  record: ConsentRecord | undefined,
  is_approved: boolean,
  about: { giver_id?: Id } = {},
): Promise<ApiResult<ConsentRecord | undefined>> => {
  const code = record?.codes?.[0]?.code;
  return code ? consentService.PUT_CONSENTS(key, { ...about, codes: [{ code, is_approved }] }) : { success: false };
};
