import type { Appointment, CancelReason, MedicalRight } from '@/services/types/appointment';
import { ok, Refusal, type Routes } from '../routes';

const missing = () => {
  throw new Refusal(404, 'APPOINTMENT_NOT_FOUND');
};

export const appointments: Routes = {
  'GET /user-api/users/me/appointments': () => ok<Appointment[]>([]),
  'GET /user-api/users/me/appointments/{appointmentId}': missing,
  'GET /user-api/patients/{patientId}/appointments': () => ok<Appointment[]>([]),
  'GET /user-api/patients/{patientId}/appointments/{appointmentId}': missing,
  'POST /user-api/patients/{patientId}/appointments': () => {
    throw new Refusal(400, 'CREATE_APPOINTMENT_FAIL');
  },
  'PATCH /user-api/patients/{patientId}/appointments/{appointmentId}': missing,
  'DELETE /user-api/patients/{patientId}/appointments/{appointmentId}': missing,
  'PUT /user-api/patients/{patientId}/appointments/{appointmentId}': missing,
  'GET /user-api/patients/{patientId}/med_rights': () => ok<MedicalRight[]>([]),
  'GET /user-api/cancel_reasons': () => ok<CancelReason[]>([]),
};
