import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Assessment, AssessmentBody, AssessmentResult } from './types/assessment';
import type { Id } from './types/core';

const MINE = '/user-api/users/me/assessments';

export const healthAssessmentService = {
  GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY: (accountKey: string, params?: QueryValues) =>
    list(apiClient.get<Assessment[]>(path`/user-api/accounts/${accountKey}/assessments`, params)),
  GET_HISTORY_ASSESSMENT_BY_PATIENT_ID: (params?: { account_key?: string }) =>
    list(apiClient.get<AssessmentResult[]>(MINE, params)),
  GET_ASSESSMENT_BY_ID: (assessmentId: Id) =>
    record(apiClient.get<Assessment>(path`/user-api/assessments/${assessmentId}`)),
  CREATE_ASSESSMENT: (body: AssessmentBody) => apiClient.post<{ id: Id }>(MINE, body),
  GET_MY_ASSESSMENT_BY_ID: (myAssessmentId: Id) =>
    record(apiClient.get<AssessmentResult>(MINE + path`/${myAssessmentId}`)),
  GET_HISTORY_ASSESSMENT: (accountKey: string) =>
    list(apiClient.get<AssessmentResult[]>(MINE + parseQueryString({ account_key: accountKey }))),
  /** The slash at the end is part of the address. */
  GET_MY_ASSESSMENT_BY_ACCOUNT_ID_AND_CLINIC_ID: (accountKey: string, query?: QueryValues) =>
    list(apiClient.get<Assessment[]>(path`/user-api/accounts/${accountKey}/assessments/` + parseQueryString(query))),
};
