import { useEffect } from 'react';
import { useAppDispatch } from '@/store';
import { setOmbrixSession, setOmbrixVisit } from '@/store/user';
import { type AppEvents, Event } from '@/utils/Event';
import { createVisitBroker } from './visitBroker';

/** Keeps the patient present at the clinic while a visit is open, and hands on what the clinic sends. */
export const MQttManage = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const forgetSession = () => void dispatch(setOmbrixSession(false));
    const forgetVisit = () => void dispatch(setOmbrixVisit(false));

    const broker = createVisitBroker({
      onFollow: () => Event.emit('VISIT_NEWS', { what: 'connected' }),
      onClose: () => Event.emit('VISIT_NEWS', { what: 'disconnected' }),
      onError: () => {
        forgetVisit();
        forgetSession();
      },
      onMessage: (topic, message) => {
        Event.emit('VISIT_MESSAGES', { topic, message });
        Event.emit('VISIT_MESSAGES_STATE', { topic, message });
      },
    });

    const connectMqtt = ({ currentSession }: AppEvents['CONNECT_MQTT']) => void broker.connect(currentSession);
    const transferMqtt = ({ currentSession }: AppEvents['TRANSFERS_NEW_MQTT']) => void broker.transfer(currentSession);
    const disconnectMqtt = ({ disconnectType, clearSession, clearVisit }: AppEvents['CLOSE_VISIT']) => {
      void broker.disconnect(disconnectType);
      if (clearSession) forgetSession();
      if (clearVisit) forgetVisit();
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
