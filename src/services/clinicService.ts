/*
 * Reads clinics, their doctors and symptom groups, each by a GET through apiClient. Every array
 * answer passes through list and the single clinic through record. Ids and account keys enter the
 * URL through the path tag, while the query string is appended outside it.
 */
import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Clinic, Doctor, SymptomGroup } from './types/appointment';
import type { Id } from './types/core';

export const clinicService = {
  GET_CLINIC_BY_ID: (clinicId: Id) => record(apiClient.get<Clinic>(path`/user-api/clinics/${clinicId}`)),
  // Nothing here puts a separator before the query, so parseQueryString has to bring its own
  // question mark.
  GET_CLINICS_LIST_BY_ACCOUNT_KEY: (accountKey: string, query?: QueryValues) =>
    list(apiClient.get<Clinic[]>(path`/user-api/accounts/${accountKey}/clinics` + parseQueryString(query))),
  GET_DOCTORS_LIST_BY_CLINIC_ID: (clinicId: Id, query?: QueryValues) =>
    list(apiClient.get<Doctor[]>(path`/user-api/clinics/${clinicId}/doctors` + parseQueryString(query))),
  GET_SYMPTOM_GROUP_LIST: (query?: QueryValues) =>
    list(apiClient.get<SymptomGroup[]>(`/user-api/symptom_groups${parseQueryString(query)}`)),
  GET_CLINICS_LIST_BY_SYMPTOM_ID: (symptomId: Id, query?: QueryValues) =>
    list(apiClient.get<Clinic[]>(path`/user-api/symptoms/${symptomId}/clinics` + parseQueryString(query))),
};
