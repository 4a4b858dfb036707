import type { ConsentRecord } from '@/services/types/core';
import { consentTexts } from '../data/consents';
import { answerGiverConsent, readGiverConsent } from './family';
import { found, ok, Refusal, type Routes } from '../routes';
import type { ConsentKey, Person } from '../world';

const keyOf = (text: string): ConsentKey =>
  found((Object.keys(consentTexts) as ConsentKey[]).find((key) => key === text));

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

export const consents: Routes = {
  'GET /user-api/users/me/consents/{key}': (call) =>
    ok<ConsentRecord>(call.query.giver_id ? readGiverConsent(call) : consentOf(call.person, keyOf(call.params.key))),

  'PUT /user-api/users/me/consents/{key}': (call) => {
    const { person, params, body } = call;
    const key = keyOf(params.key);
    if (!Array.isArray(body.codes)) throw new Refusal(400, 'BAD_REQUEST');
    const known = Object.keys(consentTexts[key].codes);
    const answers: { code: string; is_approved: boolean }[] = body.codes;
    if (answers.some(({ code }) => !known.includes(code))) throw new Refusal(400, 'CONSENT_CODE_INVALID');
    if (body.giver_id) return ok<ConsentRecord>(answerGiverConsent(call, answers[0]?.is_approved === true));
    person.consents[key] = {
      consented_at: new Date().toISOString(),
      approved: answers.filter(({ is_approved }) => is_approved).map(({ code }) => code),
    };
    return ok<ConsentRecord>(consentOf(person, key));
  },
};
