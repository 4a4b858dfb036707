import { parseQueryString } from '@/utils/query';
import { record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { ConsentAnswer, ConsentRecord, Id } from './types/core';

type ConsentKey = ConsentRecord['key'];

export const consentService = {
  GET_CONSENTS: (consentKey: ConsentKey, query?: { giver_id?: Id }) =>
    record(apiClient.get<ConsentRecord>(path`/user-api/users/me/consents/${consentKey}` + parseQueryString(query))),
  PUT_CONSENTS: (consentKey: ConsentKey, body: ConsentAnswer) =>
    apiClient.put<ConsentRecord>(path`/user-api/users/me/consents/${consentKey}`, body),
  GET_MEMBER_CONSENTS: (patientId: Id, consentKey: ConsentKey, query?: { member_id?: Id }) =>
    record(
      apiClient.get<ConsentRecord>(
        path`/user-api/patients/${patientId}/consents/${consentKey}` + parseQueryString(query),
      ),
    ),
};
