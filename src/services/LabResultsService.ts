import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { LabComparison, LabRequest, LabVisit } from './types/health';

export const LabResultsService = {
  GET_LAB_RESULTS_LIST_BY_ID: (patientId: Id, params?: { member_id?: Id }) =>
    list(apiClient.get<LabVisit[]>(path`/user-api/patients/${patientId}/labs`, params)),
  GET_LAB_RESULTS_LIST_DETAILS: (patientId: Id, requestKey: Id, params?: { member_id?: Id }) =>
    record(apiClient.get<LabRequest>(path`/user-api/patients/${patientId}/labs/${requestKey}`, params)),
  GET_LAB_COMPARE_BY_ID: (patientId: Id, query?: QueryValues) =>
    record(apiClient.get<LabComparison>(path`/user-api/patients/${patientId}/labs_compared` + parseQueryString(query))),
};
