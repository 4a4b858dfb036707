import { removeBanners, showBanner } from './banner';
import type { LocalNotification, Push, PushMessage } from './types';

export type { LocalNotification, Push, PushData, PushMessage, PushPermission } from './types';

/** No push service reaches the page: the sandbox sends the messages, and the page itself shows them. */
const newToken = () => `browser-${crypto.randomUUID()}`;
let token = newToken();

const messageListeners = new Set<(message: PushMessage) => void>();
const pressListeners = new Set<(notification: LocalNotification) => boolean>();
let handleInBackground: ((message: PushMessage) => Promise<void>) | undefined;

const receive = ({ data }: MessageEvent<string>) => {
  const message = JSON.parse(data) as PushMessage;
  if (document.hidden) void handleInBackground?.(message);
  else messageListeners.forEach((listener) => listener(message));
};

let source: EventSource | undefined;

const connect = () => {
  if (source) return;
  source = new EventSource(`/sandbox/pushes?token=${encodeURIComponent(token)}`);
  source.onmessage = receive;
};

const added = <Listener>(listeners: Set<Listener>, listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const push: Push = {
  requestPermission: async () => ({ status: 'granted', receives: true }),
  async getToken() {
    connect();
    return token;
  },
  async deleteToken() {
    source?.close();
    source = undefined;
    token = newToken();
  },

  onMessage: (listener) => added(messageListeners, listener),
  onOpened: () => () => undefined,
  initialMessage: async () => null,
  setBackgroundHandler(handler) {
    handleInBackground = handler;
  },

  dismissAll: async () => removeBanners(),
  async show(notification) {
    showBanner(notification, () => pressListeners.forEach((listener) => listener(notification)));
    return 'done';
  },
  onPress: (listener) => added(pressListeners, listener),
  initialPress: async () => null,
};
