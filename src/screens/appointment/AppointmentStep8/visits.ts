import { appointmentService } from '@/services/appointmentService';
import type { Appointment, TimeSlot } from '@/services/types/appointment';
import type { ApiResult, Id } from '@/services/types/core';
import { atHospital } from '@/utils/date';

/** What an appointment is known by before anybody has its number. */
export interface Visit {
  patientId: Id;
  memberId?: Id;
  /** Social security names none. */
  clinicId?: Id;
  /** "YYYY-MM-DD" */
  date: string;
  slot: TimeSlot;
}

const isSame = (one?: Id, other?: Id) => one === undefined || other === undefined || `${one}` === `${other}`;

export const isOf = ({ patient_id, clinic, appointment_at, status }: Appointment, visit: Visit): boolean =>
  status?.key !== 'CANCELLED' &&
  isSame(patient_id, visit.patientId) &&
  isSame(clinic?.id, visit.clinicId) &&
  atHospital(appointment_at)?.format('YYYY-MM-DD HH:mm') === `${visit.date} ${visit.slot.time_from}`;

/** What the hospital has for the patient now. */
export const appointmentsOf = async ({ patientId, memberId: member_id }: Visit): Promise<ApiResult<Appointment[]>> => {
  const reply = member_id
    ? await appointmentService.GET_PATIENT_APPOINTMENTS(patientId, { force: true, member_id })
    : await appointmentService.GET_MY_APPOINTMENTS({ force: true });
  // A refusal of the list refuses no appointment.
  return reply.success ? reply : { success: false };
};
