import { parseQueryString } from '@/utils/query';
import { apiClient } from './apiClient';
import { type Id, path } from './path';
import type { Allergies } from './types/health';

export const allergyServices = {
  GET_ALLERGY: (patientId: Id, query?: { force?: boolean }) =>
    apiClient.get<Allergies>(path`/user-api/patients/${patientId}/allergies` + parseQueryString(query)),
};
