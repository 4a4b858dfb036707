import { useEffect } from 'react';
import { useAppDispatch } from '@/store';
import { setOmbrixSession, setOmbrixVisit } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import type { VisitSession } from './openVisit';
import { createVisitBroker } from './visitBroker';

/** Keeps the patient present at the clinic while a visit is open, and hands on what the clinic sends. */
export const MQttManage = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let current: AppEvents['CONNECT_MQTT'] | undefined;
    let isLost = false;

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
      onMessage: (topic, message) => {
        Event.emit('VISIT_MESSAGES', { topic, message });
        Event.emit('VISIT_MESSAGES_STATE', { topic, message });
      },
    });

    const connectMqtt = (visit: AppEvents['CONNECT_MQTT']) => {
      current ??= visit;
      void broker.connect(visit.currentSession as VisitSession);
    };
    const transferMqtt = (visit: AppEvents['TRANSFERS_NEW_MQTT']) => {
      current = visit;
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

    Event.on('CONNECT_MQTT', connectMqtt);
    Event.on('TRANSFERS_NEW_MQTT', transferMqtt);
    Event.on('CLOSE_VISIT', disconnectMqtt);
    return () => {
      Event.off('CONNECT_MQTT', connectMqtt);
      Event.off('TRANSFERS_NEW_MQTT', transferMqtt);
      Event.off('CLOSE_VISIT', disconnectMqtt);
      void broker.disconnect();
    };
  }, [dispatch]);

  return null;
};
