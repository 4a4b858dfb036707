import type { Patient } from '@/services/types/core';

/** A booking opens a record too, with whatever number the person has typed: that one proves nothing. */
export const hasProvenRecord = (patients?: Patient[] | null): boolean =>
  !!patients?.some(({ validated_at }) => !!validated_at);
