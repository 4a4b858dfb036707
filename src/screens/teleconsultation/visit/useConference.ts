import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ombrixService } from '@/services/ombrixService';
import type { Visit, VisitRoom } from '@/services/types/teleconsultation';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { useVisitEnd } from './useVisitEnd';

type VisitId = Visit['id'];

const leaveClinic = () => Event.emit('CLOSE_VISIT', { disconnectType: 'OFFLINE', navigateHome: false });

/** "clinics/{clinic}/patients/{client}/visits/{visit}" tells that this visit has changed. */
export const changedVisit = (topic: string): string | undefined => {
  const levels = topic.split('/');
  return levels[4] === 'visits' ? levels[5] || undefined : undefined;
};

type Failure = 'visit' | 'room';

const findRoom = async (id: VisitId) => {
  const detail = await ombrixService.GET_VISIT_DETAIL(id);
  if (!detail.success) return { failure: 'visit' as Failure };
  const found = await ombrixService.GET_VISIT_CURRENT_ROOM(detail.data.id);
  const setting = found.success ? found.data.vdo_setting : undefined;
  const room = setting?.orvo_uri && setting.room_id ? setting : undefined;
  const isWaiting = detail.data.state?.key === 'PATIENT_WAITING';
  return { room, isWaiting, failure: room || isWaiting ? undefined : ('room' as Failure) };
};

export const useConference = () => {
  const params = useRoute().params as { isConnected?: boolean } | undefined;
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const [room, setRoom] = useState<VisitRoom['vdo_setting']>();
  const latest = useRef(0);
  const isMeeting = useRef(false);
  useVisitEnd(leaveClinic);

  const currentVisit = useCallback(() => {
    const { ombrixVisit } = userState(getState());
    return (ombrixVisit && (ombrixVisit.currentVisit as Visit | undefined)) || undefined;
  }, [getState]);
  const [failure, setFailure] = useState<Failure | undefined>(() => (currentVisit() ? undefined : 'visit'));

  const load = useCallback(
    (id: VisitId): void => {
      const turn = ++latest.current;
      void findRoom(id).then(({ room: next, isWaiting, failure: problem }) => {
        // A later question is on its way, or the person has left.
        if (turn !== latest.current) return;
        // In the middle of a meeting one lost answer changes nothing: the doctor's end of it must still arrive.
        if (problem === 'visit' && isMeeting.current) return;
        setFailure(problem);
        // The clinic must not wait for somebody who cannot come in.
        if (problem === 'visit') return leaveClinic();
        isMeeting.current = Boolean(next);
        setRoom(next);
        if (isWaiting) navigation.navigate('QarTeleSeachClinic');
      });
    },
    [navigation],
  );

  useEffect(() => {
    const visit = currentVisit();
    if (params?.isConnected && visit) load(visit.id);
  }, [params, currentVisit, load]);

  useEffect(() => {
    const follow = ({ topic }: AppEvents['VISIT_MESSAGES']) => {
      const id = changedVisit(topic);
      if (id) load(id);
    };
    Event.on('VISIT_MESSAGES', follow);
    return () => {
      Event.off('VISIT_MESSAGES', follow);
      latest.current += 1;
    };
  }, [load]);

  const retry = () => {
    if (failure === 'visit' || !currentVisit()) Event.emit('RESUME_VISIT');
    const visit = currentVisit();
    if (!visit) return navigation.goBack();
    setFailure(undefined);
    load(visit.id);
  };

  const onLost = () => {
    isMeeting.current = false;
    setRoom(undefined);
    setFailure('room');
  };

  const { fname, lname } = currentVisit() ?? {};
  return { room, hasFailed: !!failure, retry, onLost, displayName: [fname, lname].filter(Boolean).join(' ') };
};
