import { type Booking, bookingPatient, clinicOf, hospitalOf } from '@/screens/shared/appointments/booking';
import { isUnclear } from '@/screens/shared/appointments/isUnclear';
import { appointmentService } from '@/services/appointmentService';
import { makeOnce } from '@/services/makeOnce';
import type { Appointment, TimeSlot } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { newAppointment } from './bodies';
import { appointmentsOf, isOf, type Visit } from './visits';

/** What has been sent without a clear answer, by patient and clinic: it may stand at the hospital. */
const unanswered = new Map<string, Visit[]>();

interface Placed {
  /** Absent when the hospital has booked without saying more. */
  appointment?: Appointment;
  /** It was booked by an earlier attempt, for another time. */
  isEarlier?: boolean;
}

/** Whoever tries again after a lost answer gets the appointment that is there, and no second one. */
export const placeBooking = async (booking: Booking, date: string, slot: TimeSlot): Promise<ApiResult<Placed>> => {
  const { patientId = '', memberId } = bookingPatient(booking);
  const clinicId = clinicOf(booking)?.id;
  const visit: Visit = { patientId, memberId, clinicId, date, slot };
  const key = JSON.stringify([patientId, clinicId ?? hospitalOf(booking)?.key]);
  const visits = [...(unanswered.get(key) ?? []), visit];

  const send = (make: () => Promise<ApiResult>) =>
    makeOnce<Appointment>({
      of: ['appointment', key],
      make,
      list: () => appointmentsOf(visit),
      isIt: (one) => visits.some((tried) => isOf(one, tried)),
    });
  const sent = await send(() => appointmentService.CREATE_APPOINTMENT(patientId, newAppointment(booking, date, slot)));
  // The person learns at once what has become of it, if anybody knows.
  const reply = isUnclear(sent) ? await send(async () => sent) : sent;

  if (!reply.success) {
    if (isUnclear(reply)) unanswered.set(key, visits);
    return reply;
  }
  unanswered.delete(key);
  const appointment = reply.data as Appointment | undefined;
  const isOther = visits.length > 1 && !!appointment?.appointment_at && !isOf(appointment, visit);
  return { success: true, data: { appointment, isEarlier: isOther } };
};
