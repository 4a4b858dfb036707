import type { Outcome } from '../outcome';

export type PushData = Record<string, string | undefined>;

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: PushData;
}

export interface LocalNotification {
  title?: string;
  body?: string;
  data?: PushData;
}

export interface PushPermission {
  status: 'granted' | 'denied' | 'never_ask_again';
  /** Some systems refuse only to show notifications: messages still reach the app. */
  receives: boolean;
}

type Stop = () => void;

export interface Push {
  requestPermission(): Promise<PushPermission>;
  /** The address of this installation at the push service; null when it has none. */
  getToken(): Promise<string | null>;

  /** Messages that arrive while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): Stop;
  /** Presses on messages that the system itself has shown, while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): Stop;
  /** The message on which the person pressed to start the app. Told once. */
  initialMessage(): Promise<PushMessage | null>;
  /** Messages that arrive while the app is in the background or closed. To be set while the code loads. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;

  show(notification: LocalNotification): Promise<Outcome>;
  /** Takes away what is still shown: it may speak of somebody who has signed out. */
  dismissAll(): Promise<void>;
  /** Presses on what `show` has shown. */
  onPress(listener: (notification: LocalNotification) => void): Stop;
  /** The shown notification on which the person pressed to start the app, or while nobody listened. Told once. */
  initialPress(): Promise<LocalNotification | null>;
}
