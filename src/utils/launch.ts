import { links } from '@/platform/links';
import { type LocalNotification, push, type PushMessage } from '@/platform/push';

/** The deep link that launched the app, or that came while nobody had unlocked it. It waits for the sign-in. */
let heldLink: string | null = null;

export const holdLink = (url: string): void => {
  heldLink = url;
};

/** To be called once for each start: the device tells of the launching link as often as it is asked. */
export const holdLaunchLink = async (): Promise<void> => {
  const launching = await links.initial().catch(() => null);
  heldLink ??= launching;
};

export const takeHeldLink = (): string | null => {
  const link = heldLink;
  heldLink = null;
  return link;
};

/** The message on which somebody pressed while the app was closed or locked. */
export const takePressedMessage = async (): Promise<PushMessage | LocalNotification | null> =>
  (await push.initialMessage()) ?? (await push.initialPress());

/** What waited for one person's sign-in is not for the next one. */
export const forgetLaunch = async (): Promise<void> => {
  takeHeldLink();
  await takePressedMessage();
};
