import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Sending } from '@/platform/meeting';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { keepScreens } from '@/utils/closeScreens';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { useVisitScreen } from './useVisitScreen';

const leaveClinic = () => Event.emit('CLOSE_VISIT', { disconnectType: 'OFFLINE', navigateHome: false });

export const useConference = () => {
  const { place, call, visits, sending } = useAppSelector(visitState);
  const { goBack } = useAppNavigation();
  const toolkit = useNavigation();
  const { key: own } = useRoute();
  const isInCall = !!call;
  /** Nobody has called. A screen that is on its way out after a call tells no failure. */
  const [isIdle] = useState(!isInCall);
  useVisitScreen(leaveClinic);

  // A call that is over leaves nothing behind, also beneath another screen.
  useEffect(
    () => (isInCall ? () => keepScreens(toolkit, (routes) => routes.filter(({ key }) => key !== own)) : undefined),
    [isInCall, toolkit, own],
  );

  const { fname, lname } = place?.currentVisit ?? {};
  return {
    room: call?.room,
    hasFailed: call ? visits.some(({ id, hasFailed }) => id === call.id && hasFailed) : isIdle,
    sending,
    onSwitch: (sending: Partial<Sending>) => Event.emit('VISIT_NEWS', { what: 'switched', sending }),
    displayName: [fname, lname].filter(Boolean).join(' '),
    retry: () => (call ? Event.emit('VISIT_NEWS', { what: 'entering' }) : goBack()),
    onInterruption: (hasFailed: boolean) => Event.emit('VISIT_NEWS', { what: 'interrupted', hasFailed }),
    leave: goBack,
  };
};
