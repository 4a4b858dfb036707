import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { Aedes } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';

export interface BrokerMessage {
  topic: string;
  text: string;
}

type Admits = (client: string, username?: string, password?: string) => boolean;

/** A real broker behind "/mqtt"; it starts with the first client. */
export const createBroker = (admits: Admits) => {
  const sockets = new WebSocketServer({
    noServer: true,
    handleProtocols: (protocols) => [...protocols].find((name) => name.startsWith('mqtt')) ?? false,
  });
  const messages: BrokerMessage[] = [];
  let aedes: Promise<Aedes> | undefined;
  let isReachable = true;

  const start = async (): Promise<Aedes> => {
    const { Aedes: Broker } = await import('aedes');
    const broker = await Broker.createBroker({
      authenticate: ({ id }, username, password, done) => done(null, admits(id, username, password?.toString())),
    });
    broker.on('publish', ({ topic, payload }, client) => {
      if (client) messages.push({ topic, text: payload.toString() });
    });
    return broker;
  };

  return {
    connect: async (request: IncomingMessage, socket: Duplex, head: Buffer): Promise<void> => {
      const broker = await (aedes ??= start());
      if (!isReachable) return void socket.destroy();
      sockets.handleUpgrade(request, socket, head, (client) => {
        const stream = createWebSocketStream(client);
        // A page that closes ends its connection without a farewell.
        stream.on('error', () => undefined);
        broker.handle(stream, request);
      });
    },
    /** The network between the broker and its clients goes, and comes again. */
    setReachable: (reachable: boolean): void => {
      isReachable = reachable;
      if (!reachable) sockets.clients.forEach((client) => client.terminate());
    },
    /** How many clients are connected. */
    clients: (): number => sockets.clients.size,
    /** What clients have published, oldest first. */
    messages: (): BrokerMessage[] => [...messages],
    publish: async (topic: string, message: unknown): Promise<void> => {
      const broker = await (aedes ??= start());
      const payload = typeof message === 'string' ? message : JSON.stringify(message);
      await new Promise<void>((resolve, reject) => {
        broker.publish({ cmd: 'publish', topic, payload, qos: 0, retain: false, dup: false }, (error) =>
          error ? reject(error) : resolve(),
        );
      });
    },
    close: async (): Promise<void> => {
      sockets.clients.forEach((client) => client.terminate());
      const broker = await aedes;
      if (broker) await new Promise<void>((resolve) => broker.close(resolve));
    },
  };
};
