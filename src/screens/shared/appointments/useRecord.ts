import { useEffect, useState } from 'react';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { type AppointmentRecord, getCurrentAppointment, setCurrentAppointment } from '@/store/appointment';
import { tellFailure } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useParams } from '@/utils/navigation';

/** The store's shape of an appointment is looser than what the server sends. */
export const storable = (record: Appointment) => record as unknown as AppointmentRecord;

export const useShownAppointment = () => useAppSelector(getCurrentAppointment) as unknown as Appointment | false;

/** Loads the appointment that the route names, and again when it has been moved. */
export const useRecord = (leave: () => void) => {
  const { appointment_id, isMemberAppointment, patient_id, member_id } = useParams<'YourAppointment'>();
  const dispatch = useAppDispatch();
  const record = useShownAppointment();

  const [wanted, setWanted] = useState({ from: appointment_id, id: appointment_id });
  const [answered, setAnswered] = useState<typeof wanted>();
  // A push message may bring another appointment while this screen is open.
  if (wanted.from !== appointment_id) setWanted({ from: appointment_id, id: appointment_id });

  useEffect(() => {
    const reload = (id: Id) => setWanted(({ from }) => ({ from, id }));
    Event.on('UPDATE_APPOINTMENT_ID', reload);
    return () => Event.off('UPDATE_APPOINTMENT_ID', reload);
  }, []);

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
      if (reply.success && reply.data) dispatch(setCurrentAppointment(storable({ ...reply.data })));
      else {
        dispatch(tellFailure({ isGoBack: leave }));
      }
    };
    void load();
    return () => {
      isWanted = false;
      dispatch(setCurrentAppointment(false));
    };
  }, [wanted, isMemberAppointment, patient_id, member_id, leave, dispatch]);

  return { record, loading: answered !== wanted };
};
