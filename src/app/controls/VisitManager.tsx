import { useEffect, useRef } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { SiteConfig } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setOmbrixSession, setOmbrixSiteConfig, setOmbrixVisit, userState } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { loadSiteConfig, openVisit } from './openVisit';

const FINISHED = { disconnectType: 'OFFLINE', navigateHome: false };

/** Opens visits and follows the clinic's word through them, whatever screen is in front. */
export const VisitManager = () => {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const request = useRequest();
  const person = useAppSelector(userState).user.uuid;
  /** The visit whose connection was opened last, with its own session: the store may hold that of a refused one. */
  const opened = useRef<AppEvents['CONNECT_MQTT']>(undefined);

  // Who signs out leaves the clinic too: its call must not reach the next person on this phone.
  useEffect(() => {
    if (!person) return;
    return () => {
      if (opened.current) Event.emit('CLOSE_VISIT', { ...FINISHED, clearSession: true, clearVisit: true });
      opened.current = undefined;
    };
  }, [person]);

  useEffect(() => {
    const onSiteConfig = (config: SiteConfig) => void dispatch(setOmbrixSiteConfig({ ...config }));
    const onSession = (session: object) => void dispatch(setOmbrixSession({ ...session }));

    const fecthSiteConfig = (accountId: AppEvents['GET_SITE_CONFIG']) =>
      void loadSiteConfig(accountId, { onSiteConfig });

    const createNewVisit = async (wanted: AppEvents['CREATE_NEW_VISIT']) => {
      const reply = await request(() => openVisit(wanted, { onSiteConfig, onSession }));
      if (!reply?.success) return;
      const { session: currentSession, visit: currentVisit } = reply;
      const isFirst = !opened.current;
      opened.current = { currentSession, currentVisit };
      // The doctor of an earlier visit is left with it.
      if (!isFirst) Event.emit('CLOSE_CONFERENCES');
      dispatch(setOmbrixVisit({ currentVisit }));
      navigation.navigate('WaitingCall');
      // An earlier visit may still hold the connection.
      Event.emit(isFirst ? 'CONNECT_MQTT' : 'TRANSFERS_NEW_MQTT', opened.current);
    };

    const resumeVisit = () => {
      if (!opened.current) return;
      const { currentSession, currentVisit } = opened.current;
      dispatch(setOmbrixSession(currentSession as Record<string, unknown>));
      dispatch(setOmbrixVisit({ currentVisit }));
      Event.emit('TRANSFERS_NEW_MQTT', opened.current);
    };

    const onMQttVisitStatus = ({ message }: AppEvents['VISIT_MESSAGES_STATE']) => {
      const state = new TextDecoder().decode(message as Uint8Array);
      if (state === 'PATIENT_CALLING') navigation.navigate('ConfereceCall', { isConnected: true });
      if (state === 'PATIENT_HOLDING') navigation.navigate('QarTeleSeachClinic', { isConnected: true });
      if (state === 'PATIENT_FINISHED' || state === 'PATIENT_FINISHING') {
        Event.emit('CLOSE_VISIT', FINISHED);
        Event.emit('CLOSE_CONFERENCES');
      }
    };

    Event.on('CREATE_NEW_VISIT', createNewVisit);
    Event.on('RESUME_VISIT', resumeVisit);
    Event.on('GET_SITE_CONFIG', fecthSiteConfig);
    Event.on('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    return () => {
      Event.off('CREATE_NEW_VISIT', createNewVisit);
      Event.off('RESUME_VISIT', resumeVisit);
      Event.off('GET_SITE_CONFIG', fecthSiteConfig);
      Event.off('VISIT_MESSAGES_STATE', onMQttVisitStatus);
    };
  }, [dispatch, navigation, request]);

  return null;
};
