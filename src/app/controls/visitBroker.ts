import type { MqttClient } from 'mqtt';
import type { VisitSession } from './openVisit';

export interface BrokerNotices {
  onConnect: () => void;
  /** From now on no message is missed. */
  onFollow: () => void;
  onError: () => void;
  onMessage: (topic: string, message: Uint8Array) => void;
}

interface Connection {
  session: VisitSession;
  /** Absent until the library has loaded. */
  client?: MqttClient;
  ending?: Promise<void>;
}

const RECONNECT_MS = 5000;
const AWAY = 'OFFLINE';

const patientTopic = ({ clinic, mqtt }: VisitSession) => `clinics/${clinic?.id}/patients/${mqtt?.client_id}`;
const presenceTopic = (session: VisitSession) => `${patientTopic(session)}/client_status`;

/** The app's one connection to the platform's broker; the clinic sees by it whether the patient is there. */
export const createVisitBroker = ({ onConnect, onFollow, onError, onMessage }: BrokerNotices) => {
  let held: Connection | undefined;
  let next: VisitSession | undefined;

  const loadLibrary = async (connection: Connection) => {
    while (!connection.ending) {
      try {
        return await import('mqtt');
      } catch {
        console.warn('The connection to the clinic waits for the network.');
        await new Promise((resolve) => setTimeout(resolve, RECONNECT_MS));
      }
    }
    return undefined;
  };

  const connect = async (session: VisitSession): Promise<void> => {
    if (held) return;
    const connection: Connection = { session };
    held = connection;
    const library = await loadLibrary(connection);
    if (!library || connection.ending) return;
    try {
      const client = library.connect(session.mqtt?.url ?? '', {
        clientId: session.mqtt?.client_id,
        username: session.mqtt?.username,
        password: session.device_id,
        reconnectPeriod: RECONNECT_MS,
        will: { topic: presenceTopic(session), payload: AWAY, qos: 0, retain: false },
      });
      connection.client = client;
      client.on('connect', () => {
        client.publish(presenceTopic(session), 'ONLINE', { retain: false });
        client.subscribe(`${patientTopic(session)}/#`, (error) => {
          if (error) console.warn('The messages of the visit cannot be followed:', error.message);
          else onFollow();
        });
        onConnect();
      });
      client.on('message', (topic, message) => {
        try {
          onMessage(topic, message);
        } catch (error) {
          console.warn('A message of the visit was dropped:', error);
        }
      });
      client.on('error', (error) => {
        console.warn('The connection to the clinic failed:', error.message);
        if (!connection.ending) onError();
      });
    } catch (error) {
      // An address that nobody can connect to. Holding on to it would keep the next visit from connecting.
      console.warn('The clinic names no broker to connect to:', (error as Error).message);
      held = undefined;
    }
  };

  const end = async ({ client, session }: Connection, presence: string): Promise<void> => {
    if (client) {
      if (client.connected) client.publish(presenceTopic(session), presence, { retain: false });
      // Without a connection there is nobody to take leave of, and waiting for it would never end.
      await new Promise<void>((resolve) => client.end(!client.connected, {}, () => resolve()));
    }
    held = undefined;
  };

  const leave = async (presence: string): Promise<void> => {
    if (held) await (held.ending ??= end(held, presence));
  };

  return {
    connect,
    disconnect: (presence = AWAY): Promise<void> => {
      next = undefined;
      return leave(presence);
    },
    /** Ends the connection of an earlier visit, if there is one, and connects for this one. */
    transfer: async (session: VisitSession): Promise<void> => {
      next = session;
      await leave(AWAY);
      if (next === session) await connect(session);
    },
  };
};
