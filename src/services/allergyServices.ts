import { parseQueryString } from '@/utils/query';
import { record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { Allergies } from './types/health';

export const allergyServices = {
  GET_ALLERGY: (patientId: Id, query?: { force?: boolean }) =>
    record(apiClient.get<Allergies>(path`/user-api/patients/${patientId}/allergies` + parseQueryString(query))),
};
