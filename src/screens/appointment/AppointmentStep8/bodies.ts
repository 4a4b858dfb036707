import { type Booking, bookingPatient, clinicOf } from '@/screens/shared/appointments/booking';
import type { ChangedAppointmentBody, NewAppointmentBody, TimeSlot } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';
import { doctorOf } from './days';

const present = <Body extends object>(body: Body): Body =>
  Object.fromEntries(Object.entries(body).filter(([, value]) => value)) as Body;

/** What the hospital has to know of a new appointment. What was not chosen does not go out. */
export const newAppointment = (booking: Booking, date: string, slot: TimeSlot): NewAppointmentBody => {
  const { item_4, item_9, otherPatient, contract_company_id, order_package_id } = booking;
  return present({
    med_right_key: item_4,
    clinic_id: clinicOf(booking)?.id,
    doctor_id: doctorOf(booking)?.id,
    procedure: item_9,
    contract_company_id,
    date,
    time_slot_id: slot.id,
    member_id: bookingPatient(booking).memberId,
    mobile_phone: otherPatient?.mobile_no ?? undefined,
    order_package_id,
  });
};

export const changedAppointment = (
  { contract_company_id }: Booking,
  date: string,
  slot: TimeSlot,
  member_id?: Id,
): ChangedAppointmentBody => ({
  time_slot_id: slot.id,
  date,
  ...present({ contract_company_id, member_id }),
});

const REASONS: Record<string, string> = {
  APPOINTMENT_ALREADY_EXISTS: 'appointmentAlreadyExists',
  CREATE_APPOINTMENT_FAIL: 'createAppointmentFail',
  PATIENT_NOT_FOUND: 'patientNotFound',
};

/** Why there is no appointment, in words. */
export const renderError = (code: string | undefined, isEdit: boolean): string => {
  const known = code && REASONS[code];
  if (isEdit) return `appointment.editThisAppointment.status.${known || 'fail'}`;
  return `appointment.createAppointment.status.${known || 'descFail'}`;
};
