import { notificationService } from '@/services/notificationService';
import type { Loader } from '../types';
import { setNotificationCount } from '../user';
import { inOrder } from './inOrder';
import { logFailure } from './logFailure';

const ask = inOrder();

/** The unread notifications of every category, as one number. After a failure the earlier one stays. */
export const getCountNotification = (): Loader => async (dispatch) => {
  const isNews = ask();
  try {
    const result = await notificationService.GET_COUNT_MY_NOTIFICATIONS();
    if (result?.success !== true) return logFailure('getCountNotification', result);
    if (!isNews(true)) return;
    const counts = Object.values(result.data ?? {});
    dispatch(setNotificationCount(counts.reduce<number>((sum, count) => sum + (Number(count) || 0), 0)));
  } catch (error) {
    logFailure('getCountNotification', error);
  }
};
