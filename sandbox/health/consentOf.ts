import type { ConsentRecord } from '@/services/types/core';
import { consentTexts } from '../data/consents';
import type { ConsentKey, Person } from '../world';

export const consentOf = (person: Pick<Person, 'consents'>, key: ConsentKey): ConsentRecord => {
  const { name, body, codes } = consentTexts[key];
  const answer = person.consents[key];
  return {
    key,
    name_th: name[0],
    name_en: name[1],
    document: {
      id: Object.keys(consentTexts).indexOf(key) + 1,
      version: '2.1',
      title_th: name[0],
      title_en: name[1],
      body_th: body[0],
      body_en: body[1],
      consented_at: answer?.consented_at ?? null,
    },
    codes: Object.entries(codes).map(([code, [name_th, name_en]]) => ({
      code,
      name_th,
      name_en,
      approve_code: `${code}01`,
      disapprove_code: `${code}02`,
      is_approved: answer ? answer.approved === 'all' || answer.approved.includes(code) : null,
      created_at: answer?.consented_at ?? null,
    })),
  };
};
