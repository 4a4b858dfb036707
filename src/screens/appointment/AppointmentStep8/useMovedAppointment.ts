import { STYLES } from '@/constants/styles';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { bookingPatient, clinicOf, useChangedAppointment } from '@/screens/shared/appointments/booking';
import { isUnclear } from '@/services/isRefusal';
import { useLeave } from '@/screens/shared/StepScreen';
import { appointmentService } from '@/services/appointmentService';
import type { TimeSlot } from '@/services/types/appointment';
import type { ApiResult, Id } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { setIsForceAppointment } from '@/store/appointment';
import { setModalResult } from '@/store/modal';
import { Event } from '@/utils/Event';
import { changedAppointment, renderError } from './bodies';
import { appointmentsOf, isOf } from './visits';

/** Under its number there is none any more: a request that the network has repeated may have moved it before. */
const GONE = 404;

const isUnsureOf = (reply: ApiResult): boolean => isUnclear(reply) || (!reply.success && reply.status === GONE);

const TEXTS = 'appointment.editThisAppointment.status';

/** Moves an appointment to another day and time. */
export const useMovedAppointment = (member_id?: Id) => {
  const record = useChangedAppointment();
  const dispatch = useAppDispatch();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const leave = useLeave();

  const editAppointment = async (date: string, slot: TimeSlot) => {
    const booking = record.read();
    const { patientID = '', appointmentID = '' } = booking;
    /** It may go by another id from now on. */
    let id: Id = appointmentID;
    const reply = await request(
      async () => {
        const moved = await appointmentService.CHANGE_APPOINTMENT(
          patientID,
          appointmentID,
          changedAppointment(booking, date, slot, member_id),
        );
        if (moved.success) id = moved.data?.id ?? id;
        else if (isUnsureOf(moved)) {
          const { memberId } = bookingPatient(booking);
          const visit = { patientId: patientID, memberId, clinicId: clinicOf(booking)?.id, date, slot };
          const known = await appointmentsOf(visit);
          id = (known.success && known.data.find((one) => isOf(one, visit))?.appointment_id) || id;
        }
        return moved;
      },
      { silent: true },
    );
    if (!reply) return;
    const isUnsure = isUnsureOf(reply);
    if (reply.success || isUnsure) {
      dispatch(setIsForceAppointment(true));
      Event.emit('GET_SMARTNAVIGATE');
    }

    whenInFront(() => {
      if (reply.success || isUnsure) Event.emit('UPDATE_APPOINTMENT_ID', id);
      leave();
      if (reply.success) {
        dispatch(
          setModalResult({ isOpen: true, type: 'success', title: `${TEXTS}.success`, des: `${TEXTS}.descSuccess` }),
        );
        return;
      }
      dispatch(
        setModalResult({
          isOpen: true,
          type: 'fail',
          title: `${TEXTS}.${isUnsure ? 'unsure' : 'fail'}`,
          des: isUnsure ? `${TEXTS}.descUnsure` : renderError(reply.data?.error_code, true),
          buttonSection: true,
          buttonConfirmText: isUnsure ? 'common.button.ok2' : 'appointment.chooseDateTimeAgain',
          customStyleTitle: { color: STYLES.RED.DELETE },
        }),
      );
    });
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
