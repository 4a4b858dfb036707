import { record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isThere } from './doOnce';
import { allPatients } from './ownPatients';
import { path } from './path';
import type { ApiResult, Id, Patient } from './types/core';
import type { MemberCard } from './types/profile';
import type { NewPatientBody } from './types/signIn';
import { userService } from './userService';

/** Whoever has a record under the user's account. */
export const myPatients = async (): Promise<ApiResult<Patient[]>> => {
  const known = await userService.GET_USER();
  return known.success ? { success: true, data: allPatients(known.data) } : known;
};

export const patientService = {
  ADD_MY_PATIENT: (body: NewPatientBody) => record(apiClient.post<Patient>('/user-api/users/me/patients', body)),
  MEMBER_CARD: (params?: { force?: boolean }) => apiClient.get<MemberCard>('/user-api/users/me/membercard', params),
  UPDATE_MY_PATIENT: (patientId: Id, body: { is_default: boolean }) =>
    doOnce<Patient | undefined>({
      of: ['patient', patientId, body],
      send: () => apiClient.patch<Patient>(path`/user-api/users/me/patients/${patientId}`, body),
      look: isThere(myPatients, ({ id, is_default }) => `${id}` === `${patientId}` && !!is_default === body.is_default),
    }),
};
