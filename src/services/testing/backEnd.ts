/*
 * Runs an HTTP server on this machine that notes each request once its body has arrived, then
 * replies with whatever the test has set. The notes and the current answer belong to one call of
 * `startBackEnd`, so two servers share nothing.
 */
import { createServer, type Server } from 'http';
import type { AddressInfo } from 'net';

export interface Received {
  method: string;
  /** The path with its query, as it was sent. */
  url: string;
  headers: Record<string, string | string[] | undefined>;
  body: string;
}

export interface Reply {
  status?: number;
  /**
   * Left out, it becomes a plain success; null sends no body at all.
   */
  body?: unknown;
}

/** One local server for all back ends: the first segment of the path tells which one was meant. */
export const startBackEnd = async () => {
  const received: Received[] = [];
  let answer: (request: Received) => Reply | Promise<Reply> = () => ({});

  const server: Server = createServer((request, response) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', async () => {
      const { method = '', url = '', headers } = request;
      const call = { method, url, headers, body: Buffer.concat(chunks).toString() };
      received.push(call);
      const { status = 200, body = { success: true, data: {} } } = await answer(call);
      response.writeHead(status, { 'Content-Type': 'application/json' });
      response.end(body === null ? undefined : JSON.stringify(body));
    });
  });
  // Port 0 lets the system pick a free one, known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    answerWith: (next: typeof answer) => {
      answer = next;
    },
    reset: () => {
      // Emptied in place, since callers hold this same array.
      received.length = 0;
      answer = () => ({});
    },
    stop: () =>
      new Promise((resolve) => {
        server.close(resolve);
        // `close` waits for open connections, so a request still unanswered would delay it.
        server.closeAllConnections();
      }),
  };
};

export type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;
