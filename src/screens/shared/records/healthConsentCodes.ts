import type { ConsentRecord } from '@/services/types/core';

/** The codes of the health-data consent, by the kind of record that each opens. */
export const HealthConsentCodes = {
  labs: 'C31',
  checkups: 'C32',
  imaging: 'C33',
  medicines: 'C34',
  vaccines: 'C35',
} as const;

export const isConsented = (consent: ConsentRecord | null | undefined | '', kind: keyof typeof HealthConsentCodes) =>
  !!consent &&
  !!consent.codes?.some(({ code, is_approved }) => code === HealthConsentCodes[kind] && is_approved === true);
