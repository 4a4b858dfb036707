import { useEffect } from 'react';
import { AppState } from 'react-native';
import { ombrixService } from '@/services/ombrixService';
import type { Visit } from '@/services/types/teleconsultation';
import { useAppDispatch } from '@/store';
import { setOmbrixSession, setOmbrixVisit } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import type { VisitSession } from './openVisit';
import { createVisitBroker } from './visitBroker';

const CALLING = 'PATIENT_CALLING';
const FINISHED = ['PATIENT_FINISHED', 'PATIENT_FINISHING'];

/** Keeps the patient present at the clinic while a visit is open, and hands on what the clinic sends. */
export const MQttManage = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let current: AppEvents['CONNECT_MQTT'] | undefined;
    let isLost = false;
    let isCalled = false;

    const tell = (topic: string, message: Uint8Array) => {
      isCalled ||= new TextDecoder().decode(message) === CALLING;
      Event.emit('VISIT_MESSAGES', { topic, message });
      Event.emit('VISIT_MESSAGES_STATE', { topic, message });
    };

    /** The doctor may have called or finished while nobody listened, and the clinic says so only once. */
    const catchUp = async () => {
      const visit = current?.currentVisit as Visit | undefined;
      if (!visit?.id) return;
      const reply = await ombrixService.GET_VISIT_DETAIL(visit.id);
      if (current?.currentVisit !== visit || !reply.success) return;
      const state = reply.data.state?.key ?? '';
      if (state === CALLING ? isCalled : !FINISHED.includes(state)) return;
      const { clinic, mqtt } = current.currentSession as VisitSession;
      const topic = `clinics/${clinic?.id}/patients/${mqtt?.client_id}/visits/${visit.id}`;
      tell(topic, new TextEncoder().encode(state));
    };

    const broker = createVisitBroker({
      onConnect: () => {
        // The network was gone for a moment. The visit goes on, and the doctor's call must find it.
        if (isLost && current) {
          dispatch(setOmbrixSession(current.currentSession as Record<string, unknown>));
          dispatch(setOmbrixVisit({ currentVisit: current.currentVisit }));
        }
        isLost = false;
      },
      onError: () => {
        isLost = true;
        dispatch(setOmbrixVisit(false));
        dispatch(setOmbrixSession(false));
      },
      onFollow: () => void catchUp(),
      onMessage: tell,
    });

    const connectMqtt = (visit: AppEvents['CONNECT_MQTT']) => {
      if (!current) isCalled = false;
      current ??= visit;
      void broker.connect(visit.currentSession as VisitSession);
    };
    const transferMqtt = (visit: AppEvents['TRANSFERS_NEW_MQTT']) => {
      current = visit;
      isCalled = false;
      isLost = false;
      void broker.transfer(visit.currentSession as VisitSession);
    };
    const disconnectMqtt = ({ disconnectType, clearSession, clearVisit }: AppEvents['CLOSE_VISIT']) => {
      current = undefined;
      isLost = false;
      void broker.disconnect(disconnectType);
      if (clearSession) dispatch(setOmbrixSession(false));
      if (clearVisit) dispatch(setOmbrixVisit(false));
    };

    // A phone that slept may take a minute to notice that its connection is gone.
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') void catchUp();
    });
    Event.on('CONNECT_MQTT', connectMqtt);
    Event.on('TRANSFERS_NEW_MQTT', transferMqtt);
    Event.on('CLOSE_VISIT', disconnectMqtt);
    return () => {
      Event.off('CONNECT_MQTT', connectMqtt);
      Event.off('TRANSFERS_NEW_MQTT', transferMqtt);
      Event.off('CLOSE_VISIT', disconnectMqtt);
      returning.remove();
      void broker.disconnect();
    };
  }, [dispatch]);

  return null;
};
