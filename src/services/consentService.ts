/*
 * Reads consents for the current user or a patient, and saves the current user's answer. The save
 * goes through doOnce, which calls GET_CONSENTS to find out whether an answer that seemed lost was
 * stored.
 */
import { parseQueryString } from '@/utils/query';
import { record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isSo } from './doOnce';
import { path } from './path';
import type { ConsentAnswer, ConsentRecord, Id } from './types/core';

type ConsentKey = ConsentRecord['key'];

export const consentService = {
  GET_CONSENTS: (consentKey: ConsentKey, query?: { giver_id?: Id }) =>
    record(apiClient.get<ConsentRecord>(path`/user-api/users/me/consents/${consentKey}` + parseQueryString(query))),
  // The whole body is part of the doOnce key, so a changed answer counts as a new deed. The look
  // needs consented_at and the same is_approved for each code sent; with no codes, consented_at
  // alone decides.
  PUT_CONSENTS: (consentKey: ConsentKey, body: ConsentAnswer) =>
    doOnce<ConsentRecord | undefined>({
      of: ['consent', consentKey, body],
      send: () => apiClient.put<ConsentRecord>(path`/user-api/users/me/consents/${consentKey}`, body),
      look: isSo(
        () => consentService.GET_CONSENTS(consentKey, body.giver_id === undefined ? {} : { giver_id: body.giver_id }),
        ({ document, codes }) =>
          !!document?.consented_at &&
          body.codes.every(({ code, is_approved }) =>
            codes?.some((known) => known.code === code && known.is_approved === is_approved),
          ),
      ),
    }),
  GET_MEMBER_CONSENTS: (patientId: Id, consentKey: ConsentKey, query?: { member_id?: Id }) =>
    record(
      apiClient.get<ConsentRecord>(
        path`/user-api/patients/${patientId}/consents/${consentKey}` + parseQueryString(query),
      ),
    ),
};
