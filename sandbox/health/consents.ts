import type { ConsentRecord } from '@/services/types/core';
import { consentTexts } from '../data/consents';
import { found, ok, Refusal, type Routes } from '../routes';
import type { ConsentKey } from '../world';
import { consentOf } from './consentOf';
import { answerGiverConsent, readGiverConsent } from './family';
import { readableRecord } from './readable';

const keyOf = (text: string): ConsentKey =>
  found((Object.keys(consentTexts) as ConsentKey[]).find((key) => key === text));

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

  'GET /user-api/patients/{patientId}/consents/{key}': (call) => {
    const { id } = readableRecord(call);
    // A child has no account: the parent has answered.
    const owner = call.world.people.find(({ patients }) => patients.includes(id)) ?? call.person;
    return ok<ConsentRecord>(consentOf(owner, 'health'));
  },
};
