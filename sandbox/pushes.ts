import type { ServerResponse } from 'node:http';

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  /** `click_action`, `click_id` and what else tells the app where a tap leads. */
  data?: Record<string, string>;
}

/** How long a message waits for a page that listens. */
const PATIENCE_MS = 10_000;

/** Stands for the push service: open pages listen under the token that they made up. */
export const createPushes = () => {
  const pages = new Set<ServerResponse>();
  const waiting = new Set<() => void>();
  let count = 0;

  return {
    listen: (response: ServerResponse): void => {
      response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
      response.write(': ready\n\n');
      pages.add(response);
      response.on('close', () => pages.delete(response));
      waiting.forEach((tell) => tell());
      waiting.clear();
    },
    send: async (message: PushMessage): Promise<void> => {
      if (!pages.size) {
        await new Promise<void>((resolve, reject) => {
          const timer = setTimeout(() => reject(new Error('No open page listens to push messages.')), PATIENCE_MS);
          waiting.add(() => {
            clearTimeout(timer);
            resolve();
          });
        });
      }
      count += 1;
      const text = JSON.stringify({ messageId: `sandbox-${Date.now()}-${count}`, data: {}, ...message });
      pages.forEach((page) => page.write(`data: ${text}\n\n`));
    },
    close: (): void => pages.forEach((page) => page.end()),
  };
};

export type Pushes = ReturnType<typeof createPushes>;
