import { consentService } from '@/services/consentService';
import type { ConsentRecord } from '@/services/types/core';
import { dayjs } from '@/utils/date';
import { settleMarketing } from './marketingConsent';

const read = jest.spyOn(consentService, 'GET_CONSENTS');
const save = jest.spyOn(consentService, 'PUT_CONSENTS');

const consent = (consented_at: string | null, ...codes: string[]) => ({
  success: true as const,
  data: { document: { consented_at }, codes: codes.map((code) => ({ code })) } as ConsentRecord,
});
const FAILED = { success: false as const };
const OPEN = consent(null, 'A', 'B');
const SAVED = OPEN;

// Born on the last day of the year: only the calendar year counts.
const born = (years: number) => `${dayjs().year() - years}-12-31`;

test.each([
  ['answered before', born(40), consent('2025-01-01', 'A'), SAVED, { success: true, isToAsk: false }, 0],
  ['aged 20', born(20), OPEN, SAVED, { success: true, isToAsk: true }, 0],
  ['aged 20, and nothing can be read', born(20), FAILED, SAVED, { success: true, isToAsk: true }, 0],
  ['aged 19', born(19), OPEN, SAVED, { success: true, isToAsk: false }, 1],
  ['without a birth date', null, OPEN, SAVED, { success: true, isToAsk: false }, 1],
  ['aged 19, and nothing to refuse', born(19), consent(null), SAVED, { success: true, isToAsk: false }, 0],
  ['aged 19, and nothing can be read', born(19), FAILED, SAVED, FAILED, 0],
  ['aged 19, and nothing can be saved', born(19), OPEN, FAILED, FAILED, 1],
])('%s', async (_, birthDate, reading, saving, outcome, saves) => {
  read.mockResolvedValue(reading);
  save.mockReset().mockResolvedValue(saving);
  expect(await settleMarketing(birthDate)).toEqual(outcome);
  expect(save).toHaveBeenCalledTimes(saves);
  if (!saves) return;
  const codes = ['A', 'B'].map((code) => ({ code, is_approved: false }));
  expect(save).toHaveBeenCalledWith('marketing', { codes });
});
