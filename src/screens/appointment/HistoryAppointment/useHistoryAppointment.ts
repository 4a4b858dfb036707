import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { splitAppointments } from '@/screens/shared/appointments/splitAppointments';
import { storable } from '@/screens/shared/appointments/useRecord';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment } from '@/services/types/appointment';
import { useAppDispatch, useAppSelector } from '@/store';
import { getForceAppointment, setCurrentAppointment, setIsForceAppointment } from '@/store/appointment';
import { tellFailure } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';

export const useHistoryAppointment = () => {
  const { isMemberAppointment, detailsMember } = useParams<'HistoryAppointment'>();
  const patient_id = detailsMember?.patient?.id;
  const member_id = detailsMember?.id;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isForce = useAppSelector(getForceAppointment);
  const [lists, setLists] = useState(() => splitAppointments([]));
  const [loading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const isOpen = useRef(false);
  const asked = useRef(0);

  const load = useCallback(
    async (force: boolean) => {
      const own = (asked.current += 1);
      setLoading(true);
      // Before the answer: what changes in the meantime makes the lists stale again.
      if (force) dispatch(setIsForceAppointment(false));
      const reply = isMemberAppointment
        ? await appointmentService.GET_PATIENT_APPOINTMENTS(patient_id ?? '', { force: true, member_id })
        : await appointmentService.GET_MY_APPOINTMENTS(force ? { force } : undefined);
      if (own !== asked.current) return;
      setLoading(false);
      setFailed(!reply.success);
      if (reply.success) setLists(splitAppointments(reply.data ?? []));
      else {
        dispatch(tellFailure());
      }
    },
    [isMemberAppointment, patient_id, member_id, dispatch],
  );

  useEffect(() => {
    // Once when the screen opens, then whenever an appointment has changed.
    if (isOpen.current && !isForce) return;
    isOpen.current = true;
    void load(isForce);
  }, [isForce, load]);

  useEffect(
    () => () => {
      // Nobody waits for the lists any more.
      asked.current += 1;
    },
    [],
  );

  const open = (record: Appointment, isPast: boolean) => {
    if (isPast) dispatch(setCurrentAppointment(storable(record)));
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.YOUR_APPOINTMENT, {
      ...(isPast ? { isHistoryAppointment: true } : { isCurrentAppointment: true }),
      appointment_id: record.appointment_id,
      ...(isMemberAppointment && { isMemberAppointment: true, patient_id, member_id, detailsMember }),
    });
  };

  return {
    ...lists,
    loading,
    hasFailed,
    retry: () => void load(true),
    open,
    goHome: () => navigation.reset(ROUTER_PATH.TAB_STACK),
  };
};
