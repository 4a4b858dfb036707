import { useCallback, useEffect, useState } from 'react';
import { useNotification } from '@/hooks/useNotification';
import { usePagedList } from '@/hooks/usePagedList';
import { useRequest } from '@/hooks/useRequest';
import { notificationService } from '@/services/notificationService';
import type { Id } from '@/services/types/core';
import type { NotificationCounts, NotificationItem } from '@/services/types/home';
import { useAppDispatch } from '@/store';
import { setNotificationCount } from '@/store/user';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import type { QueryValues } from '@/utils/query';
import { ALL, categoriesFor, type NotificationCategory } from './categories';

/** Takes nothing else from the page before. */
const getMyNoti = ({ per_page, offset, type }: QueryValues) =>
  notificationService.GET_MY_NOTIFICATIONS({ per_page, offset, type });

export const useNotificationCentre = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // Whoever reads them here is interrupted by none: the way home from what they are about ends at home.
  const { handleRouteNotification } = useNotification({ navigation: { ...navigation, interrupt: navigation.push } });
  const request = useRequest();
  const [chosen, choose] = useState(ALL);
  const { refresh, ...list } = usePagedList(getMyNoti, [{ per_page: 10, type: chosen === ALL ? undefined : chosen }], {
    covers: true,
  });
  const [unread, setUnread] = useState<NotificationCounts>({});
  /** What was read since the list came. */
  const [readAt, setReadAt] = useState<Partial<Record<Id, string>>>({});

  /** Marking everything as read answers with the counts too. */
  const getCountNotifications = useCallback(
    async (markAll = false) => {
      const reply = await notificationService.GET_COUNT_MY_NOTIFICATIONS(markAll ? { mark_as_read: 'all' } : undefined);
      if (reply?.success) {
        const counts = reply.data ?? {};
        setUnread(counts);
        dispatch(setNotificationCount(Object.values(counts).reduce((sum, count) => sum + (Number(count) || 0), 0)));
        await refresh();
      }
      return reply;
    },
    [dispatch, refresh],
  );

  useEffect(() => {
    const count = async () => void (await getCountNotifications());
    void count();
    Event.emit('GET_COUNT_NOTIFICATION');
  }, [getCountNotifications]);

  const updateMyNoti = async ({ id, notification_type = '', acknowledged_at }: NotificationItem) => {
    const reply = await notificationService.UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID(id);
    Event.emit('GET_COUNT_NOTIFICATION');
    if (!reply?.success || acknowledged_at) return;
    const now = new Date().toISOString();
    setReadAt((before) => ({ ...before, [id]: now }));
    setUnread((before) => ({ ...before, [notification_type]: (before[notification_type] ?? 0) - 1 }));
  };

  return {
    ...list,
    items: list.items?.map((item) => (readAt[item.id] ? { ...item, acknowledged_at: readAt[item.id] } : item)),
    categories: categoriesFor(chosen, unread),
    readAll: () => request(() => getCountNotifications(true)),

    handleClickMenu: ({ type }: NotificationCategory) => (type === chosen ? void list.reload() : choose(type)),

    handleCardPress: (item: NotificationItem) => {
      void updateMyNoti(item);
      const data = Object.fromEntries(Object.entries(item).map(([name, value]) => [name, String(value)]));
      handleRouteNotification({ data });
    },
  };
};
