import { push, type PushPermission } from '@/platform/push';
import { secureStore } from '@/platform/secureStore';
import { settings } from './settings';

export type FcmToken =
  { success: true; fcm_token: string; status: PushPermission['status'] } | { success: false; status?: 'denied' };

/** This entry outlives the logout that writes it, and the app. */
const GIVEN_UP = 'push_token_given_up';
const TRY_AGAIN_MS = 15_000;

/** Whether messages may still come that are meant for somebody who has signed out. */
export const isFcmTokenGivenUp = async (): Promise<boolean> =>
  !!(await secureStore.getItem(GIVEN_UP).catch(() => null));

const deleteToken = async (): Promise<boolean> => {
  try {
    if (!(await isFcmTokenGivenUp())) return true;
    await push.deleteToken();
    await secureStore.removeItem(GIVEN_UP);
    return true;
  } catch {
    return false;
  }
};

let deletion: Promise<boolean> | undefined;

/** True once nothing comes to the old token any more. One at a time: a second deletion would take the new one. */
const deleteOnce = (): Promise<boolean> => {
  deletion ??= deleteToken().finally(() => {
    deletion = undefined;
  });
  return deletion;
};

let retry: ReturnType<typeof setTimeout> | undefined;

/** The last one was given up, and there is no other yet. */
let isMissing = false;
export const isFcmTokenMissing = (): boolean => isMissing;

/** The push service deletes a token only over the network. */
export const deleteGivenUpToken = async (): Promise<boolean> => {
  clearTimeout(retry);
  const isDeleted = await deleteOnce();
  clearTimeout(retry);
  if (!isDeleted) retry = setTimeout(() => void deleteGivenUpToken(), TRY_AGAIN_MS);
  return isDeleted;
};

/** The server goes on sending messages of a person who has signed out: this installation takes another address. */
export const giveUpFcmToken = async (): Promise<void> => {
  delete settings.fcm_token;
  isMissing = true;
  await secureStore.setItem(GIVEN_UP, 'true');
  await deleteGivenUpToken();
};

/** Asks for the right to show notifications and finds where pushes reach this installation. */
export const getFcmToken = async (): Promise<FcmToken> => {
  try {
    const isFree = deleteGivenUpToken();
    const { status, receives } = await push.requestPermission();
    if (!receives) return { success: false, status: 'denied' };
    isMissing = !(await isFree);
    const token = isMissing ? null : await push.getToken();
    if (!token) return { success: false };
    settings.fcm_token = token;
    return { success: true, fcm_token: token, status };
  } catch (error) {
    console.warn('No push token:', (error as Error)?.message);
    return { success: false };
  }
};
