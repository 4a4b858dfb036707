import { STYLES } from '@/constants/styles';
import { useRequest } from '@/hooks/useRequest';
import { type Outcome, useWhenInFront } from '@/hooks/useWhenInFront';
import { bookingPatient, clinicOf, useBooking } from '@/screens/shared/appointments/booking';
import { doOnce, isThere } from '@/services/doOnce';
import { isUnclear } from '@/services/isRefusal';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment, TimeSlot } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { setIsForceAppointment } from '@/store/appointmentNews';
import { setModalResult } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { changedAppointment, renderError } from './bodies';
import { appointmentsOf, isOf } from './visits';

const TEXTS = 'appointment.editThisAppointment.status';

/** Moves an appointment to another day and time. */
export const useMovedAppointment = (member_id?: Id) => {
  const record = useBooking();
  const dispatch = useAppDispatch();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const { goBack: leave } = useAppNavigation();

  const editAppointment = async (date: string, slot: TimeSlot) => {
    const booking = record.read();
    const { patientID = '', appointmentID = '' } = booking;
    const { memberId } = bookingPatient(booking);
    const visit = { patientId: patientID, memberId, clinicId: clinicOf(booking)?.id, date, slot };
    const move = () =>
      doOnce<Appointment | undefined>({
        of: ['appointment', appointmentID, 'moved', date, slot],
        send: () =>
          appointmentService.CHANGE_APPOINTMENT(
            patientID,
            appointmentID,
            changedAppointment(booking, date, slot, member_id),
          ),
        look: isThere(
          () => appointmentsOf(visit),
          (one) => isOf(one, visit),
        ),
      });
    const reply = await request(move, { silent: true });
    if (!reply) return;
    const isUnsure = isUnclear(reply);
    const moved = reply.success ? reply.data : undefined;
    /** It may go by another one from now on. */
    const id = moved?.id ?? moved?.appointment_id ?? appointmentID;
    if (reply.success || isUnsure) {
      dispatch(setIsForceAppointment(true));
      Event.emit('GET_SMARTNAVIGATE');
    }

    const outcome: Outcome = reply.success
      ? { type: 'success', title: `${TEXTS}.success`, des: `${TEXTS}.descSuccess` }
      : {
          type: 'fail',
          title: `${TEXTS}.${isUnsure ? 'unsure' : 'fail'}`,
          des: isUnsure ? `${TEXTS}.descUnsure` : renderError(reply.data?.error_code, true),
          buttonSection: true,
          buttonConfirmText: 'common.button.ok2',
          customStyleTitle: { color: STYLES.RED.DELETE },
        };
    whenInFront(() => {
      if (reply.success || isUnsure) Event.emit('UPDATE_APPOINTMENT_ID', id);
      leave();
      const again = !reply.success && !isUnsure && { buttonConfirmText: 'appointment.chooseDateTimeAgain' };
      dispatch(setModalResult({ isOpen: true, ...outcome, ...again }));
    }, outcome);
  };

  return {
    record,
    confirm: editAppointment,
    goBack: () => {
      const { appointmentID } = record.read();
      if (appointmentID) Event.emit('UPDATE_APPOINTMENT_ID', appointmentID);
      leave();
    },
    /** The hospital would not hear of them. */
    openSymptoms: undefined,
  };
};
