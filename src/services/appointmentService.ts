import { parseQueryString } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isThere } from './doOnce';
import { path } from './path';
import type {
  Appointment,
  CancelledAppointmentBody,
  CancelReason,
  ChangedAppointmentBody,
  MedicalRight,
  NewAppointmentBody,
} from './types/appointment';
import type { Id } from './types/core';

const appointment = (patientId: Id, appointmentId: Id) =>
  path`/user-api/patients/${patientId}/appointments/${appointmentId}`;

/** Looks for this appointment, under the number that it has now. */
const hasStatus = (patientId: Id, appointmentId: Id, key: 'CONFIRMED' | 'CANCELLED', member_id?: Id) =>
  isThere(
    () =>
      member_id === undefined
        ? appointmentService.GET_MY_APPOINTMENTS({ force: true })
        : appointmentService.GET_PATIENT_APPOINTMENTS(patientId, { force: true, member_id }),
    ({ appointment_id, status }) => `${appointment_id}` === `${appointmentId}` && status?.key === key,
  );

export const appointmentService = {
  GET_MY_APPOINTMENTS: (query?: { force?: boolean }) =>
    list(apiClient.get<Appointment[]>(`/user-api/users/me/appointments${parseQueryString(query)}`)),
  GET_MY_APPOINTMENTS_DETAIL_BY_ID: (appointmentId: Id, params?: { force?: boolean }) =>
    record(apiClient.get<Appointment>(path`/user-api/users/me/appointments/${appointmentId}`, params)),
  GET_PATIENT_APPOINTMENTS: (patientId: Id, query?: { force?: boolean; member_id?: Id }) =>
    list(apiClient.get<Appointment[]>(path`/user-api/patients/${patientId}/appointments` + parseQueryString(query))),
  GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID: (
    patientId: Id,
    appointmentId: Id,
    query?: { force?: boolean; member_id?: Id },
  ) => record(apiClient.get<Appointment>(appointment(patientId, appointmentId) + parseQueryString(query))),
  GET_MEDRIGHT_BY_PATIENT_ID: (patientId: Id) =>
    list(apiClient.get<MedicalRight[]>(path`/user-api/patients/${patientId}/med_rights`)),
  CREATE_APPOINTMENT: (patientId: Id, body: NewAppointmentBody) =>
    record(apiClient.post<Appointment>(path`/user-api/patients/${patientId}/appointments`, body)),
  CONFIRM_APPOINTMENT: (patientId: Id, appointmentId: Id, body: { member_id?: Id } = {}) =>
    doOnce<Appointment | undefined>({
      of: ['appointment', appointmentId, 'confirmed'],
      send: () => apiClient.patch<Appointment>(appointment(patientId, appointmentId), body),
      look: hasStatus(patientId, appointmentId, 'CONFIRMED', body.member_id),
    }),
  CANCEL_APPOINTMENT: (patientId: Id, appointmentId: Id, body: CancelledAppointmentBody) =>
    doOnce<unknown>({
      of: ['appointment', appointmentId, 'cancelled'],
      send: () => apiClient.delete(appointment(patientId, appointmentId), body),
      look: hasStatus(patientId, appointmentId, 'CANCELLED', body.member_id),
    }),
  CHANGE_APPOINTMENT: (patientId: Id, appointmentId: Id, body: ChangedAppointmentBody) =>
    apiClient.put<Appointment>(appointment(patientId, appointmentId), body),
  GET_CANCEL_REASONS: () => list(apiClient.get<CancelReason[]>('/user-api/cancel_reasons')),
};
