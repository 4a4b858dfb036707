import {
  AuthorizationStatus,
  deleteToken,
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid, Platform } from 'react-native';
import { wait } from '@/utils/wait';
import { attempt } from '../attempt';
import type { LocalNotification, Push, PushMessage, PushPermission } from './types';

export type { LocalNotification, Push, PushData, PushMessage, PushPermission } from './types';

/** firebase.json names it to Android, which shows by itself what comes in the background. */
const CHANNEL = { id: 'default', name: 'Default Channel' };

/** From this version on Android asks the person before an app may show notifications. */
const ANDROID_ASKS_FROM = 33;

const read = ({ messageId, notification, data }: RemoteMessage): PushMessage => ({
  messageId,
  notification: notification && { title: notification.title, body: notification.body },
  data: data as PushMessage['data'],
});

const isLocal = ({ request }: Notifications.Notification): boolean =>
  (request.trigger as { type?: string } | null)?.type !== 'push';

/** Null for a message that the system has shown: the push service itself tells of those. */
const readPress = (response: Notifications.NotificationResponse): LocalNotification | null => {
  if (!isLocal(response.notification)) return null;
  const { title, body, data } = response.notification.request.content;
  return { title: title ?? undefined, body: body ?? undefined, data: data as LocalNotification['data'] };
};

// In front, the app shows its own copy of each message, so the system must keep back the original.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => ({
    shouldShowBanner: isLocal(notification),
    shouldShowList: isLocal(notification),
    shouldPlaySound: isLocal(notification),
    shouldSetBadge: false,
  }),
});

/** A build without the project's service files receives nothing; the app works all the same. */
const listen = (attach: () => () => void): (() => void) => {
  try {
    return attach();
  } catch {
    return () => undefined;
  }
};

const makeChannel = () =>
  Notifications.setNotificationChannelAsync(CHANNEL.id, {
    name: CHANNEL.name,
    importance: Notifications.AndroidImportance.HIGH,
  });

const askAndroid = async (): Promise<PushPermission> => {
  const status = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  return { status, receives: true };
};

const askPushService = async (): Promise<PushPermission> => {
  const answer = await requestPermission(getMessaging());
  const granted = answer === AuthorizationStatus.AUTHORIZED || answer === AuthorizationStatus.PROVISIONAL;
  return { status: granted ? 'granted' : 'denied', receives: granted };
};

/** Android's activity keeps the message that made it, and the service would tell of it again at the next sign-in. */
const told = new Set<string | undefined>();

const initialMessage = async (): Promise<PushMessage | null> => {
  try {
    const message = await getInitialNotification(getMessaging());
    if (!message || (message.messageId && told.has(message.messageId))) return null;
    told.add(message.messageId);
    return read(message);
  } catch {
    return null;
  }
};

const APPLE_ANSWERS_WITHIN_MS = 3000;
const ASK_EVERY_MS = 100;

/** An iPhone is known to Apple's own service only a moment after the app has started, and has no token before. */
const knownToApple = async (): Promise<void> => {
  const service = getMessaging();
  const end = Date.now() + APPLE_ANSWERS_WITHIN_MS;
  // It rejects where the phone is not known yet.
  while (Date.now() < end && !(await getAPNSToken(service).catch(() => null))) {
    await wait(ASK_EVERY_MS);
  }
};

export const push: Push = {
  requestPermission: () =>
    Platform.OS === 'android' && Platform.Version >= ANDROID_ASKS_FROM ? askAndroid() : askPushService(),
  async getToken() {
    if (Platform.OS === 'ios') await knownToApple();
    return (await getToken(getMessaging())) || null;
  },
  deleteToken: () => deleteToken(getMessaging()),

  onMessage: (listener) => listen(() => onMessage(getMessaging(), (message) => listener(read(message)))),
  onOpened: (listener) =>
    listen(() =>
      onNotificationOpenedApp(getMessaging(), (message) => {
        // The service keeps every message that was pressed, not only the one that started the app.
        if (listener(read(message))) void initialMessage();
      }),
    ),
  initialMessage,
  setBackgroundHandler(handler) {
    // Android shows nothing on a channel that is not there yet, and takes a quiet one of its own.
    void attempt(makeChannel);
    listen(() => {
      setBackgroundMessageHandler(getMessaging(), (message) =>
        handler({ ...read(message), isShown: !!message.notification }),
      );
      return () => undefined;
    });
  },

  dismissAll: () => Notifications.dismissAllNotificationsAsync(),
  async show({ title, body, data }) {
    if (Platform.OS === 'ios' && !(await Notifications.requestPermissionsAsync()).granted) return 'denied';
    await makeChannel();
    await Notifications.scheduleNotificationAsync({
      content: { title, body, data },
      trigger: { channelId: CHANNEL.id },
    });
    return 'done';
  },
  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const pressed = readPress(response);
      if (pressed && listener(pressed)) Notifications.clearLastNotificationResponse();
    });
    return () => subscription.remove();
  },
  async initialPress() {
    const response = Notifications.getLastNotificationResponse();
    const pressed = response && readPress(response);
    if (pressed) Notifications.clearLastNotificationResponse();
    return pressed;
  },
};
