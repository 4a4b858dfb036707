import type { Outcome } from '../outcome';

export type PushData = Record<string, string | undefined>;

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: PushData;
  /** The system itself has shown it, for the app was not in front. */
  isShown?: boolean;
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
  /** What is sent to the old address reaches nobody any more. Rejects without a network. */
  deleteToken(): Promise<void>;

  /** Messages that arrive while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): Stop;
  /**
   * Presses on messages that the system itself has shown, while the app was in the background. A listener that
   * answers false leaves the message to `initialMessage`.
   */
  onOpened(listener: (message: PushMessage) => boolean): Stop;
  /** The message on which the person pressed to start the app, or that nobody has opened since. Told once. */
  initialMessage(): Promise<PushMessage | null>;
  /**
   * Messages that arrive while the app is in the background or closed. To be set by `index.ts`: for a closed app the
   * phone runs that file and draws nothing.
   */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;

  show(notification: LocalNotification): Promise<Outcome>;
  /** Takes away what is still shown: it may speak of somebody who has signed out. */
  dismissAll(): Promise<void>;
  /** Presses on what `show` has shown. A listener that answers false leaves the press to `initialPress`. */
  onPress(listener: (notification: LocalNotification) => boolean): Stop;
  /** The shown notification on which the person pressed to start the app, or while nobody listened. Told once. */
  initialPress(): Promise<LocalNotification | null>;
}
