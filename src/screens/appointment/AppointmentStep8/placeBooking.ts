import { type Booking, bookingPatient, clinicOf, hospitalOf } from '@/screens/shared/appointments/booking';
import { appointmentService } from '@/services/appointmentService';
import { doOnce } from '@/services/doOnce';
import type { Appointment, TimeSlot } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { newAppointment } from './bodies';
import { appointmentsOf, isOf, type Visit } from './visits';

interface Placed {
  /** Absent when the hospital has booked without saying more. */
  appointment?: Appointment;
  /** It was booked by an earlier attempt, for another time. */
  isEarlier?: boolean;
}

/** Whoever tries again after a lost answer gets the appointment that is there, and no second one. */
export const placeBooking = (booking: Booking, date: string, slot: TimeSlot): Promise<ApiResult<Placed>> => {
  const { patientId = '', memberId } = bookingPatient(booking);
  const clinicId = clinicOf(booking)?.id;
  const visit: Visit = { patientId, memberId, clinicId, date, slot };

  return doOnce<Placed, Visit>({
    of: ['appointment', patientId, clinicId ?? hospitalOf(booking)?.key],
    as: visit,
    send: async () => {
      const reply = await appointmentService.CREATE_APPOINTMENT(patientId, newAppointment(booking, date, slot));
      return reply.success ? { success: true, data: { appointment: reply.data } } : reply;
    },
    look: async (visits) => {
      const known = await appointmentsOf(visit);
      const appointment = known.success && known.data.find((one) => visits.some((tried) => isOf(one, tried)));
      if (!appointment) return known.success ? { success: true, data: undefined } : known;
      return { success: true, data: { appointment, isEarlier: !isOf(appointment, visit) } };
    },
  });
};
