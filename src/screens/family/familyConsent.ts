import type { ConsentRecord } from '@/services/types/core';

/** One code decides: whether the caregiver may see what the patient shares. */
export const isFamilyConsented = (consent?: ConsentRecord | null): boolean => consent?.codes?.[0]?.is_approved === true;
