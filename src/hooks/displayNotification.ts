import { push, type PushMessage } from '@/platform/push';
import { storage } from '@/platform/storage';
import { Event } from '@/utils/Event';
import { deleteGivenUpToken, isFcmTokenGivenUp } from '@/utils/getFcmToken';

const LAST_SHOWN = 'messageId';

/** The store answers too late for a message that arrives on two ways at once. */
let latest: string | undefined;

const isNew = async (messageId: string): Promise<boolean> => {
  if (messageId === latest) return false;
  latest = messageId;
  if ((await storage.getItem(LAST_SHOWN)) === messageId) return false;
  await storage.setItem(LAST_SHOWN, messageId).catch(() => undefined);
  return true;
};

/** Shows a message once, however often and on whatever way it arrives. */
export const handleDisplayNotification = async ({
  messageId,
  notification,
  data,
  isShown,
}: PushMessage): Promise<void> => {
  try {
    // Meant for somebody who has signed out. It also tells that there is a network again.
    if (await isFcmTokenGivenUp()) return void (await deleteGivenUpToken());
    Event.emit('GET_SMARTNAVIGATE');
    Event.emit('GET_COUNT_NOTIFICATION');
    if (messageId && !(await isNew(String(messageId)))) return;
    if (isShown) return;
    Event.emit('HOSPITAL_NEWS');
    await push.show({ title: notification?.title, body: notification?.body, data });
  } catch (error) {
    console.warn('A message could not be shown.', error);
  }
};
