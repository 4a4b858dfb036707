import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isGone } from './doOnce';
import { path } from './path';
import type { Id } from './types/core';
import type {
  BoughtVaccine,
  ChildVaccines,
  OwnVaccineFields,
  VaccineGroup,
  VaccineRecord,
  VaccineSuggestions,
} from './types/health';

/** The server reads a person's own record from the query, not from a body. */
const ownRecord = (fields?: OwnVaccineFields) => parseQueryString({ ...fields });

export const VaccinesService = {
  GET_VACCINES_HISTORY: (patientId: Id, params?: QueryValues) =>
    list(apiClient.get<VaccineRecord[]>(path`/user-api/patients/${patientId}/used_vaccines`, params)),
  GET_VACCINES_SUGGESTION: (patientId: Id, params?: QueryValues) =>
    record(apiClient.get<VaccineSuggestions>(path`/user-api/patients/${patientId}/suggestion_vaccines`, params)),
  GET_VACCINE_GROUP_LIST: (patientId: Id, params?: { keyword?: string }) =>
    list(apiClient.get<VaccineGroup[]>(path`/user-api/patients/${patientId}/vaccine_groups`, params)),
  CREATE_HISTORY_VACCINE: (patientId: Id, query?: OwnVaccineFields) =>
    apiClient.post(path`/user-api/patients/${patientId}/history_vaccines` + ownRecord(query)),
  UPDATE_HISTORY_VACCINE: (patientId: Id, historyId: Id, query?: OwnVaccineFields) =>
    apiClient.patch(path`/user-api/patients/${patientId}/history_vaccines/${historyId}` + ownRecord(query)),
  GET_BUY_VACCINE: (patientId: Id, params?: QueryValues) =>
    list(apiClient.get<BoughtVaccine[]>(path`/user-api/patients/${patientId}/bought_vaccines`, params)),
  DELETE_VACCINE: (patientId: Id, historyId: Id) =>
    doOnce<unknown>({
      of: ['vaccine', historyId, 'deleted'],
      send: () => apiClient.delete(path`/user-api/patients/${patientId}/history_vaccines/${historyId}`),
      look: isGone(
        () => VaccinesService.GET_VACCINES_HISTORY(patientId),
        ({ history_id }) => `${history_id}` === `${historyId}`,
      ),
    }),
  GET_VACCINE_BY_STOCK_CODE: (patientId: Id, query?: { force?: boolean }) =>
    record(
      apiClient.get<ChildVaccines>(path`/user-api/patients/${patientId}/ped_vaccines_detail` + parseQueryString(query)),
    ),
};
