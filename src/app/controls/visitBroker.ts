import type { MqttClient } from 'mqtt';
import type { VisitSession } from '@/services/types/teleconsultation';
import { wait } from '@/utils/wait';
import { within } from '@/utils/within';

export interface BrokerNotices {
  /** From now on no message is missed. */
  onFollow: () => void;
  /** The network is gone, or does not come. The connection goes on trying. */
  onClose: () => void;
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
/** So often both sides make sure of each other: the clinic must not take somebody for present who is gone. */
const KEEPALIVE_S = 15;
/** A dead connection may never confirm that it has ended. */
const LONGEST_LEAVE_MS = 3000;
const AWAY = 'OFFLINE';

const patientTopic = ({ clinic, mqtt }: VisitSession) => `clinics/${clinic?.id}/patients/${mqtt?.client_id}`;
const presenceTopic = (session: VisitSession) => `${patientTopic(session)}/client_status`;

/** The app's one connection to the platform's broker; the clinic sees by it whether the patient is there. */
export const createVisitBroker = ({ onFollow, onClose, onError, onMessage }: BrokerNotices) => {
  let held: Connection | undefined;
  /** Waits until the connection before it has ended. */
  let next: VisitSession | undefined;

  const loadLibrary = async (connection: Connection) => {
    while (!connection.ending) {
      try {
        return await import('mqtt');
      } catch {
        console.warn('The connection to the clinic waits for the network.');
        if (!connection.ending) onClose();
        await wait(RECONNECT_MS);
      }
    }
    return undefined;
  };

  const open = async (session: VisitSession): Promise<void> => {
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
        keepalive: KEEPALIVE_S,
        will: { topic: presenceTopic(session), payload: AWAY, qos: 0, retain: false },
      });
      connection.client = client;
      client.on('connect', () => {
        client.publish(presenceTopic(session), 'ONLINE', { retain: false });
        client.subscribe(`${patientTopic(session)}/#`, (error) => {
          if (error) console.warn('The messages of the visit cannot be followed:', error.message);
          else if (!connection.ending) onFollow();
        });
      });
      client.on('close', () => {
        if (!connection.ending) onClose();
      });
      client.on('message', (topic, message) => {
        // What is said to a place that has been left concerns nobody any more.
        if (connection.ending) return;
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
      const ended = new Promise<void>((resolve) => client.end(!client.connected, {}, () => resolve()));
      await within(LONGEST_LEAVE_MS, ended);
    }
    held = undefined;
  };

  const leave = async (presence: string): Promise<void> => {
    if (held) await (held.ending ??= end(held, presence));
  };

  /** Does nothing while a connection is held. One that is ending makes room first. */
  const connect = async (session: VisitSession): Promise<void> => {
    if (held && !held.ending) return;
    next = session;
    await held?.ending;
    if (next === session) await open(session);
  };

  return {
    connect,
    disconnect: (presence = AWAY): Promise<void> => {
      next = undefined;
      return leave(presence);
    },
    /** Ends the connection of an earlier visit, if there is one, and connects for this one. */
    transfer: (session: VisitSession): Promise<void> => {
      void leave(AWAY);
      return connect(session);
    },
  };
};
