import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { appointmentService } from '@/services/appointmentService';
import type { Id } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getCurrentAppointment, setCurrentAppointment } from '@/store/appointment';
import { tellFailure } from '@/store/modal';
import type { RootState } from '@/store/types';
import { Event } from '@/utils/Event';
import { useParams } from '@/utils/navigation';

interface Wanted {
  /** What the route names. */
  from?: Id;
  /** By which it goes since it was moved. */
  id?: Id;
  isAgain?: boolean;
}

/** Loads the appointment that the route names, and again when it has been moved. */
export const useRecord = (leave: () => void) => {
  const { appointment_id, isMemberAppointment, patient_id, member_id, isCreateAppointment } =
    useParams<'YourAppointment'>();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const record = useAppSelector(getCurrentAppointment);

  const [wanted, setWanted] = useState<Wanted>({ from: appointment_id, id: appointment_id });
  const [answered, setAnswered] = useState<Wanted>();
  // A push message may bring another appointment while this screen is open.
  if (wanted.from !== appointment_id) setWanted({ from: appointment_id, id: appointment_id });

  const reload = useCallback(
    (id?: Id) => setWanted((before) => ({ from: before.from, id: id ?? before.id, isAgain: true })),
    [],
  );
  useEffect(() => {
    Event.on('UPDATE_APPOINTMENT_ID', reload);
    return () => Event.off('UPDATE_APPOINTMENT_ID', reload);
  }, [reload]);

  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      const id = wanted.id ?? '';
      const reply = isMemberAppointment
        ? await appointmentService.GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID(patient_id ?? '', id, {
            member_id,
            force: true,
          })
        : await appointmentService.GET_MY_APPOINTMENTS_DETAIL_BY_ID(id, { force: true });
      if (!isWanted) return;
      setAnswered(wanted);
      if (reply.success && reply.data) dispatch(setCurrentAppointment({ ...reply.data }));
      // What the booking has just answered stands there: a word of failure would have it booked once more.
      else if (isCreateAppointment && getCurrentAppointment(store.getState())) return;
      // Whoever has seen it already can ask again.
      else if (!wanted.isAgain) dispatch(tellFailure({ isGoBack: leave }));
    };
    void load();
    return () => {
      isWanted = false;
      dispatch(setCurrentAppointment(false));
    };
  }, [wanted, isMemberAppointment, patient_id, member_id, isCreateAppointment, leave, dispatch, store]);

  return { record, loading: answered !== wanted, canRetry: !!wanted.isAgain, reload };
};
