import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { type Outcome, useWhenInFront } from '@/hooks/useWhenInFront';
import { bookingPatient, useBooking, useTurnBack } from '@/screens/shared/appointments/booking';
import { isUnclear } from '@/services/isRefusal';
import type { TimeSlot } from '@/services/types/appointment';
import { useAppDispatch } from '@/store';
import { initialSteps, setCurrentAppointment } from '@/store/appointment';
import { setIsForceAppointment } from '@/store/appointmentNews';
import { followChoice } from '@/store/loaders/followChoice';
import { setModalResult } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { renderError } from './bodies';
import { placeBooking } from './placeBooking';

const { APPOINTMENT_STACK, TAB_STACK } = ROUTER_PATH;
const TEXTS = 'appointment.createAppointment.status';

const outcomeOf = (reply: Awaited<ReturnType<typeof placeBooking>>): Outcome => {
  if (reply.success) {
    const [title, des] = reply.data.isEarlier ? ['earlier', 'descEarlier'] : ['success', 'descSuccess'];
    return { type: 'success', title: `${TEXTS}.${title}`, des: `${TEXTS}.${des}` };
  }
  const isUnsure = isUnclear(reply);
  return {
    type: 'fail',
    title: `${TEXTS}.${isUnsure ? 'unsure' : 'fail'}`,
    des: isUnsure ? `${TEXTS}.descUnsure` : renderError(reply.data?.error_code, false),
    buttonSection: true,
    buttonConfirmText: 'common.button.ok2',
  };
};

/** Books what has been chosen. */
export const useNewAppointment = () => {
  const record = useBooking();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const goBack = useTurnBack('AppointmentStep8');

  const handleCreateAppointment = async (date: string, slot: TimeSlot) => {
    const booking = record.read();
    const { selectMember } = booking;
    const reply = await request(() => placeBooking(booking, date, slot), { silent: true });
    if (!reply) return;
    if (reply.success || isUnclear(reply)) {
      dispatch(setIsForceAppointment(true));
      Event.emit('GET_SMARTNAVIGATE');
    }
    const { patientId: id } = bookingPatient(booking);
    if (reply.success && booking.item_1 === 'appointment-me' && id) void dispatch(followChoice({ id }));

    const outcome = outcomeOf(reply);
    const tell = () => dispatch(setModalResult({ isOpen: true, ...outcome }));
    whenInFront(() => {
      if (!reply.success) return void tell();
      const { appointment, isEarlier } = reply.data;
      const id = appointment?.id ?? appointment?.appointment_id;
      record.begin(initialSteps);
      if (!appointment || !id) {
        // Booked, but nobody says under which id.
        navigation.reset(TAB_STACK);
        return void tell();
      }
      dispatch(setCurrentAppointment(appointment));
      navigation.reset(APPOINTMENT_STACK.YOUR_APPOINTMENT, {
        appointment_id: id,
        isCreateAppointment: true,
        ...(selectMember?.id && {
          isMemberAppointment: true,
          member_id: selectMember.id,
          patient_id: selectMember.patient?.id,
          detailsMember: selectMember,
        }),
      });
      if (isEarlier) tell();
    }, outcome);
  };

  return {
    record,
    confirm: handleCreateAppointment,
    goBack,
    openSymptoms: () => navigation.navigate(APPOINTMENT_STACK.STEP_9),
  };
};
