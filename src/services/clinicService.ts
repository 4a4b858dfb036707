import { parseQueryString, type QueryValues } from '@/utils/query';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Clinic, Doctor, SymptomGroup } from './types/appointment';
import type { Id } from './types/core';

export const clinicService = {
  GET_CLINIC_BY_ID: (clinicId: Id) => apiClient.get<Clinic>(path`/user-api/clinics/${clinicId}`),
  GET_CLINICS_LIST_BY_ACCOUNT_KEY: (accountKey: string, query?: QueryValues) =>
    apiClient.get<Clinic[]>(path`/user-api/accounts/${accountKey}/clinics` + parseQueryString(query)),
  GET_DOCTORS_LIST_BY_CLINIC_ID: (clinicId: Id, query?: QueryValues) =>
    apiClient.get<Doctor[]>(path`/user-api/clinics/${clinicId}/doctors` + parseQueryString(query)),
  GET_SYMPTOM_GROUP_LIST: (query?: QueryValues) =>
    apiClient.get<SymptomGroup[]>(`/user-api/symptom_groups${parseQueryString(query)}`),
  GET_CLINICS_LIST_BY_SYMPTOM_ID: (symptomId: Id, query?: QueryValues) =>
    apiClient.get<Clinic[]>(path`/user-api/symptoms/${symptomId}/clinics` + parseQueryString(query)),
};
