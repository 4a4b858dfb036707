import { parseQueryString } from '@/utils/query';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { Allergies } from './types/health';

export const allergyServices = {
  /** Of a patient on whom nothing is recorded the hospital may answer without a record. */
  GET_ALLERGY: (patientId: Id, query?: { force?: boolean }) =>
    apiClient.get<Allergies | null>(path`/user-api/patients/${patientId}/allergies` + parseQueryString(query)),
};
