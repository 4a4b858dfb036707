import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { clinicService } from './clinicService';
import type { HospitalAccount, ServerConfig } from './types/core';

export const accountService = {
  GET_ACCOUNT_WITH_PATIENT: (query?: QueryValues) =>
    list(apiClient.get<HospitalAccount[]>(`/user-api/users/me/accounts${parseQueryString(query)}`)),
  GET_CLINICS_LIST_BY_ACCOUNT_KEY: clinicService.GET_CLINICS_LIST_BY_ACCOUNT_KEY,
  GET_ALL_CONFIG: () => record(apiClient.get<ServerConfig>('/user-api/config')),
};
