import { useEffect } from 'react';
import { AppState, Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { useRequest } from '@/hooks/useRequest';
import { whileSignedIn } from '@/services/session';
import type { SiteConfig } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import { type ResultModal, tellNews } from '@/store/modal';
import type { RootState } from '@/store/types';
import { setOmbrixSession, setOmbrixSiteConfig, setOmbrixVisit, userState } from '@/store/user';
import { setVisit, visitState } from '@/store/visit';
import { type AppEvents, Event } from '@/utils/Event';
import { front, useFront } from '@/utils/front';
import { useAppNavigation } from '@/utils/navigation';
import { isAtVisit, isInCall, isLocked } from '@/utils/sparingCall';
import { askAboutVisit } from './askAboutVisit';
import { followVisit, type VisitNews, type VisitRequest, type VisitTask } from './followVisit';
import { keptVisit } from './keptVisit';
import { loadSiteConfig, openVisit } from './openVisit';

/** For whoever sees it on no screen of the visit. */
const VISIT_ENDED: Omit<ResultModal, 'isOpen'> = {
  type: 'success',
  title: 'app.visit.ended',
  des: 'app.visit.askAgain',
  buttonSection: true,
  buttonConfirmText: 'common.button.close',
};

const ASK_AGAIN_MS = 3000;

let latest: object;

/**
 * Who unlocks the app sees where the visit has come to by then, not the way there. What a screen has asked for waits
 * until whoever reads a message above it is back.
 */
const onceUnlocked = (run: () => void, asker?: string) => {
  const own = {};
  latest = own;
  front.once(
    () => !isLocked() && (front.shows(asker) || front.hasLost(asker)),
    () => own === latest && run(),
  );
};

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
      const asker = front.screen()?.key;
      const reply = await request(() => openVisit(wanted, { onSiteConfig, onSession }));
      if (reply?.success) follow({ what: 'opened', place: reply.place, request: wanted }, asker);
    };

    const perform = (task: VisitTask, asker?: string) => {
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
          // What still waits is not for the next person.
          if (task.forgets) onceUnlocked(() => undefined);
          Event.emit('CLOSE_VISIT', {
            disconnectType: 'OFFLINE',
            navigateHome: false,
            ...(task.forgets && { clearSession: true, clearVisit: true }),
          });
          break;
        case 'show':
          onceUnlocked(() => {
            // That of a field in a sheet or a window, which stays open beneath, would cover half of the doctor.
            Keyboard.dismiss();
            if (task.screen === 'WaitingCall') navigation.navigate(task.screen);
            else navigation.navigate(task.screen, { isConnected: true });
          }, asker);
          break;
        case 'tellEnd': {
          const isStart = isLocked();
          onceUnlocked(() => {
            // Whoever has just come in does nothing else yet.
            if (isStart || isAtVisit()) navigation.navigate('VisitEnded');
            else dispatch(tellNews(VISIT_ENDED));
          });
          break;
        }
        case 'keep':
          keptVisit.write(userState(getState()).user.uuid, visitState(getState()));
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
    const follow = (news: VisitNews, asker?: string) => {
      const { now, todo } = followVisit(visitState(getState()), news);
      dispatch(setVisit(now));
      todo.forEach((task) => perform(task, asker));
    };
    const hear = (news: VisitNews) => follow(news);

    const fecthSiteConfig = (accountId: AppEvents['GET_SITE_CONFIG']) =>
      void loadSiteConfig(accountId, { onSiteConfig });
    const createNewVisit = (wanted: VisitRequest) => tell({ what: 'requested', request: wanted });
    const onMQttVisitStatus = ({ topic, message }: AppEvents['VISIT_MESSAGES_STATE']) =>
      tell({ what: 'told', topic, text: new TextDecoder().decode(message as Uint8Array) });

    // The doctor may have called or finished while the phone slept, and the clinic says so only once.
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell({ what: 'returned' });
    });
    Event.on('VISIT_NEWS', hear);
    Event.on('CREATE_NEW_VISIT', createNewVisit);
    Event.on('GET_SITE_CONFIG', fecthSiteConfig);
    Event.on('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    return () => {
      returning.remove();
      Event.off('VISIT_NEWS', hear);
      Event.off('CREATE_NEW_VISIT', createNewVisit);
      Event.off('GET_SITE_CONFIG', fecthSiteConfig);
      Event.off('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    };
  }, [dispatch, getState, navigation, request]);

  useEffect(() => {
    if (!person) return undefined;
    const find = async () => {
      // The phone may have closed the window alone: then nothing is connected, though the visit is known.
      const here = visitState(getState());
      const visit = here.place ? here : await whileSignedIn()(keptVisit.read(person));
      if (visit) tell({ what: 'found', visit });
    };
    void find();
    // Who signs out leaves the clinic too: its call must not reach the next person on this phone.
    return () => tell({ what: 'signedOut' });
  }, [person, getState]);

  useEffect(() => (hasCallOpen ? () => tell({ what: 'left' }) : undefined), [hasCallOpen]);

  return null;
};
