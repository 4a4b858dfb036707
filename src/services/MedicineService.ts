import type { QueryValues } from '@/utils/query';
import { list } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { MedicineVisit } from './types/health';

export const MedicineService = {
  GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID: (patientId: Id, params?: QueryValues) =>
    list(apiClient.get<MedicineVisit[]>(path`/user-api/patients/${patientId}/medicine_visits`, params)),
};
