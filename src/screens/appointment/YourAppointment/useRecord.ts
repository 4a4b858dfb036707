import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { unlessGone } from '@/services/answers';
import { appointmentService } from '@/services/appointmentService';
import type { Id } from '@/services/types/core';
import { storeOf, useAppDispatch, useAppSelector } from '@/store';
import { getCurrentAppointment, getSteps, setCurrentAppointment } from '@/store/appointment';
import { getForceAppointment } from '@/store/appointmentNews';
import { tellFailure } from '@/store/modal';
import type { RootState } from '@/store/types';
import { Event } from '@/utils/Event';
import { flowInFront } from '@/utils/flows';
import { useParams } from '@/utils/navigation';

interface Wanted {
  /** What the route names. */
  from?: Id;
  /** By which it goes since it was moved. */
  id?: Id;
  /** How often it was asked for anew: what was known before may be wrong by then, and goes at once. */
  round: number;
}

type Member = { patient_id?: Id; member_id?: Id } | null;

const loadRecord = (id: Id, member: Member) =>
  unlessGone(
    member
      ? appointmentService.GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID(member.patient_id ?? '', id, {
          member_id: member.member_id,
          force: true,
        })
      : appointmentService.GET_MY_APPOINTMENTS_DETAIL_BY_ID(id, { force: true }),
  );

/** Loads the appointment that the route names, and again when it has been moved. */
export const useRecord = (leave: () => void) => {
  const { appointment_id, isMemberAppointment, patient_id, member_id, isCreateAppointment } =
    useParams<'YourAppointment'>();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const record = useAppSelector(getCurrentAppointment);

  const [wanted, setWanted] = useState<Wanted>({ from: appointment_id, id: appointment_id, round: 0 });
  // A push message may bring another appointment while this screen is open.
  if (wanted.from !== appointment_id) setWanted({ from: appointment_id, id: appointment_id, round: 0 });
  const { id = '', round } = wanted;

  const { data, hasFailed, isLoading, refresh } = useLoad(
    loadRecord,
    [id, isMemberAppointment ? { patient_id, member_id } : null],
    {
      dependsOn: round,
      mayBeNone: true,
    },
  );

  const reload = useCallback(
    (newId?: Id) => setWanted((before) => ({ ...before, id: newId ?? before.id, round: before.round + 1 })),
    [],
  );
  useEffect(() => {
    // Another flow may have another one open, or the same, from before a message.
    const follow = (newId: Id) => {
      const shown = getCurrentAppointment(store.getState());
      const moved = getSteps(storeOf(flowInFront()).getState()).appointmentID;
      if (shown && shown.appointment_id === moved) reload(newId);
    };
    Event.on('UPDATE_APPOINTMENT_ID', follow);
    return () => Event.off('UPDATE_APPOINTMENT_ID', follow);
  }, [reload, store]);
  // A message may have led to the same one. Once it was changed there, what is known here may be wrong.
  useOnReturn(() => (getForceAppointment(store.getState()) ? reload() : refresh()), refresh);

  useEffect(() => () => void dispatch(setCurrentAppointment(false)), [wanted, dispatch]);
  useEffect(() => {
    // One that has just been booked stays: the hospital may need a moment to find it.
    if (data || (data === null && !isCreateAppointment)) dispatch(setCurrentAppointment(data ?? false));
  }, [data, isCreateAppointment, dispatch]);
  // So may one that was moved, which has another id then.
  const isGone = data === null && !record && id === appointment_id;

  useEffect(() => {
    // Whoever has seen it already can ask again.
    if (!hasFailed || round) return;
    // What the booking has just answered stands there: a word of failure would have it booked once more.
    if (isCreateAppointment && getCurrentAppointment(store.getState())) return;
    dispatch(tellFailure({ isGoBack: leave }));
  }, [hasFailed, round, isCreateAppointment, leave, dispatch, store]);

  return {
    record,
    loading: isLoading || (!!data && !record),
    isGone,
    canRetry: round > 0 && !isGone,
    reload,
  };
};
