import { push, type PushPermission } from '@/platform/push';
import { settings } from './settings';

export type FcmToken =
  { success: true; fcm_token: string; status: PushPermission['status'] } | { success: false; status?: 'denied' };

/** Asks for the right to show notifications and finds where pushes reach this installation. */
export const getFcmToken = async (): Promise<FcmToken> => {
  try {
    const { status, receives } = await push.requestPermission();
    if (!receives) return { success: false, status: 'denied' };
    const token = await push.getToken();
    if (!token) return { success: false };
    settings.fcm_token = token;
    return { success: true, fcm_token: token, status };
  } catch (error) {
    console.warn('No push token:', (error as Error)?.message);
    return { success: false };
  }
};
