import { useEffect, useState } from 'react';
import { useNotification } from '@/hooks/useNotification';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { usePagedList } from '@/hooks/usePagedList';
import { useRequest } from '@/hooks/useRequest';
import { notificationService } from '@/services/notificationService';
import type { NotificationItem } from '@/services/types/home';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import type { QueryValues } from '@/utils/query';
import { ALL, categoriesFor, type NotificationCategory } from './categories';

/** Takes nothing else from the page before. */
const getMyNoti = ({ per_page, offset, type }: QueryValues) =>
  notificationService.GET_MY_NOTIFICATIONS({ per_page, offset, type });

export const useNotificationCentre = () => {
  const navigation = useAppNavigation();
  // Whoever reads them here is interrupted by none: the way home from what they are about ends at home.
  const { handleRouteNotification } = useNotification({ navigation: { ...navigation, interrupt: navigation.push } });
  const request = useRequest();
  const [chosen, choose] = useState(ALL);
  const { refresh, ...list } = usePagedList(getMyNoti, [{ per_page: 10, type: chosen === ALL ? undefined : chosen }], {
    covers: true,
  });
  const { data: unread, refresh: count } = useLoad(notificationService.GET_COUNT_MY_NOTIFICATIONS, []);

  useEffect(() => Event.emit('GET_COUNT_NOTIFICATION'), []);
  const look = (readList = refresh) => {
    Event.emit('GET_COUNT_NOTIFICATION');
    return Promise.all([count(), readList()]);
  };
  useOnReturn(look, look);

  const markAll = async () => {
    const reply = await notificationService.GET_COUNT_MY_NOTIFICATIONS({ mark_as_read: 'all' });
    if (reply.success) await look(list.reload);
    return reply;
  };

  const updateMyNoti = async ({ id }: NotificationItem) => {
    await notificationService.UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID(id);
    void look();
  };

  return {
    ...list,
    categories: categoriesFor(chosen, unread ?? {}),
    readAll: () => request(markAll),

    handleClickMenu: ({ type }: NotificationCategory) => (type === chosen ? void list.reload() : choose(type)),

    handleCardPress: (item: NotificationItem) => {
      void updateMyNoti(item);
      const data = Object.fromEntries(Object.entries(item).map(([name, value]) => [name, String(value)]));
      handleRouteNotification({ data });
    },
  };
};
