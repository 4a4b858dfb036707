import { record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { DozEdave } from './types/home';

export const dozEdaveService = {
  GET_FIT_POINT: (patientId: Id | undefined, params?: { lang?: string }) =>
    record(apiClient.get<DozEdave>(path`/user-api/patients/${patientId}/dozedave`, params)),
};
