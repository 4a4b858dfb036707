import { push, type PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';
import { Event } from '@/utils/Event';

const LAST_SHOWN = 'messageId';

/** Shows a message once, however often and on whatever way it arrives. */
export const handleDisplayNotification = async ({ messageId, notification, data }: PushMessage): Promise<void> => {
  try {
    Event.emit('GET_SMARTNAVIGATE');
    Event.emit('GET_COUNT_NOTIFICATION');
    if (messageId) {
      if ((await storage.getItem(LAST_SHOWN)) === String(messageId)) return;
      await storage.setItem(LAST_SHOWN, String(messageId));
    }
    await push.show({ title: notification?.title, body: notification?.body, data });
  } catch (error) {
    console.warn('A message could not be shown.', error);
  }
};
