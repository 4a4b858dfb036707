import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { useRequest } from '@/hooks/useRequest';
import type { SiteConfig } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { RootState } from '@/store/types';
import { setOmbrixSession, setOmbrixSiteConfig, setOmbrixVisit, userState } from '@/store/user';
import { setVisit, visitState } from '@/store/visit';
import { type AppEvents, Event } from '@/utils/Event';
import { useFront } from '@/utils/front';
import { useAppNavigation } from '@/utils/navigation';
import { isInCall } from '@/utils/sparingCall';
import { askAboutVisit } from './askAboutVisit';
import { followVisit, type VisitNews, type VisitRequest, type VisitTask } from './followVisit';
import { loadSiteConfig, openVisit } from './openVisit';

const ASK_AGAIN_MS = 5000;

const tell = (news: VisitNews) => Event.emit('VISIT_NEWS', news);

/** Opens visits and does what their course asks for, whatever screen is in front. */
export const VisitManager = () => {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const request = useRequest();
  const person = useAppSelector(userState).user.uuid;
  const hasCallOpen = useFront(isInCall);

  useEffect(() => {
    const onSiteConfig = (config: SiteConfig) => void dispatch(setOmbrixSiteConfig({ ...config }));
    const onSession = (session: object) => void dispatch(setOmbrixSession({ ...session }));
    const open = async (wanted: VisitRequest) => {
      const reply = await request(() => openVisit(wanted, { onSiteConfig, onSession }));
      if (reply?.success) tell({ what: 'opened', place: reply.place });
    };

    const perform = (task: VisitTask) => {
      switch (task.to) {
        case 'request':
          void open(task.request);
          break;
        case 'record':
          dispatch(setOmbrixSession({ ...task.place.currentSession }));
          dispatch(setOmbrixVisit({ currentVisit: task.place.currentVisit }));
          break;
        case 'connect':
          Event.emit('CONNECT_MQTT', task.place);
          break;
        case 'transfer':
          Event.emit('TRANSFERS_NEW_MQTT', task.place);
          break;
        case 'disconnect':
          Event.emit('CLOSE_VISIT', {
            disconnectType: 'OFFLINE',
            navigateHome: false,
            ...(task.forgets && { clearSession: true, clearVisit: true }),
          });
          break;
        case 'show':
          if (task.screen === 'WaitingCall') navigation.navigate(task.screen);
          else navigation.navigate(task.screen, { isConnected: true });
          break;
        case 'closeScreens':
          Event.emit('CLOSE_CONFERENCES');
          break;
        case 'ask':
          void askAboutVisit(task).then((answer) => tell({ what: 'answered', ...task, answer }));
          break;
        case 'askLater':
          setTimeout(() => tell({ what: 'due', ...task }), ASK_AGAIN_MS);
      }
    };
    const follow = (news: VisitNews) => {
      const { now, todo } = followVisit(visitState(getState()), news);
      dispatch(setVisit(now));
      todo.forEach(perform);
    };

    const fecthSiteConfig = (accountId: AppEvents['GET_SITE_CONFIG']) =>
      void loadSiteConfig(accountId, { onSiteConfig });
    const createNewVisit = (wanted: VisitRequest) => tell({ what: 'requested', request: wanted });
    const onMQttVisitStatus = ({ topic, message }: AppEvents['VISIT_MESSAGES_STATE']) =>
      tell({ what: 'told', topic, text: new TextDecoder().decode(message as Uint8Array) });

    // The doctor may have called or finished while the phone slept, and the clinic says so only once.
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell({ what: 'returned' });
    });
    Event.on('VISIT_NEWS', follow);
    Event.on('CREATE_NEW_VISIT', createNewVisit);
    Event.on('GET_SITE_CONFIG', fecthSiteConfig);
    Event.on('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    return () => {
      returning.remove();
      Event.off('VISIT_NEWS', follow);
      Event.off('CREATE_NEW_VISIT', createNewVisit);
      Event.off('GET_SITE_CONFIG', fecthSiteConfig);
      Event.off('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    };
  }, [dispatch, getState, navigation, request]);

  // Who signs out leaves the clinic too: its call must not reach the next person on this phone.
  useEffect(() => (person ? () => tell({ what: 'signedOut' }) : undefined), [person]);

  useEffect(() => (hasCallOpen ? () => tell({ what: 'left' }) : undefined), [hasCallOpen]);

  return null;
};
