import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useToday } from '@/hooks/useToday';
import { handleDisplayName } from '@/screens/shared/display';
import { splitAppointments } from '@/screens/shared/appointments/splitAppointments';
import { appointmentService } from '@/services/appointmentService';
import type { Appointment } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentAppointment } from '@/store/appointment';
import { getForceAppointment, setIsForceAppointment } from '@/store/appointmentNews';
import { useAppNavigation, useParams } from '@/utils/navigation';

interface Member {
  patient_id?: Id;
  member_id?: Id;
}

const getAppointments = (member: Member | false, force?: boolean) =>
  member
    ? appointmentService.GET_PATIENT_APPOINTMENTS(member.patient_id ?? '', { force: true, member_id: member.member_id })
    : appointmentService.GET_MY_APPOINTMENTS(force ? { force } : undefined);

export const useHistoryAppointment = () => {
  const { isMemberAppointment, detailsMember } = useParams<'HistoryAppointment'>();
  const member = !!isMemberAppointment && { patient_id: detailsMember?.patient?.id, member_id: detailsMember?.id };
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const today = useToday();
  const { data, isLoading, hasFailed, reload, refresh } = useLoad(getAppointments, [member], {
    again: [member, true],
  });

  // The hospital may have confirmed or moved one meanwhile. What the person changes here says so itself.
  useOnReturn(() => undefined, refresh);

  const isForce = useAppSelector(getForceAppointment);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isForce || !isFocused) return;
    // Before the answer: what changes in the meantime makes the lists stale again.
    dispatch(setIsForceAppointment(false));
    void reload();
  }, [isForce, isFocused, dispatch, reload]);

  const open = (record: Appointment, isPast: boolean) => {
    if (isPast) dispatch(setCurrentAppointment(record));
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.YOUR_APPOINTMENT, {
      ...(isPast ? { isHistoryAppointment: true } : { isCurrentAppointment: true }),
      appointment_id: record.appointment_id,
      ...(member && { isMemberAppointment: true, ...member, detailsMember }),
    });
  };

  return {
    ...splitAppointments(data ?? [], today),
    memberName: member ? handleDisplayName(undefined, detailsMember?.member_user) : undefined,
    loading: isLoading,
    hasFailed,
    retry: reload,
    open,
    goHome: navigation.goHome,
  };
};
