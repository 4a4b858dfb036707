import { record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id, Patient } from './types/core';
import type { MemberCard } from './types/profile';
import type { NewPatientBody } from './types/signIn';

export const patientService = {
  ADD_MY_PATIENT: (body: NewPatientBody) => record(apiClient.post<Patient>('/user-api/users/me/patients', body)),
  MEMBER_CARD: (params?: { force?: boolean }) => apiClient.get<MemberCard>('/user-api/users/me/membercard', params),
  UPDATE_MY_PATIENT: (patientId: Id, body: { is_default: boolean }) =>
    apiClient.patch<Patient>(path`/user-api/users/me/patients/${patientId}`, body),
};
