import { useCallback, useEffect, useRef, useState } from 'react';
import { useCover } from '@/hooks/useCover';
import { useNotification } from '@/hooks/useNotification';
import { useRequest } from '@/hooks/useRequest';
import { notificationService } from '@/services/notificationService';
import type { Page } from '@/services/types/core';
import type { NotificationCounts, NotificationItem } from '@/services/types/home';
import { useAppDispatch } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { setNotificationCount } from '@/store/user';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { ALL, categoriesFor, type NotificationCategory } from './categories';

const FIRST_PAGE = { per_page: 10, offset: 0 };

/** The list of one category, page by page. */
const useList = () => {
  const [items, setItems] = useState<NotificationItem[]>();
  const [page, setPage] = useState<Partial<Page>>({});
  const [hasFailed, setFailed] = useState(false);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const [chosen, setChosen] = useState(ALL);
  const latest = useRef({ type: ALL, asked: 0, list: 0, isLoadingMore: false });

  const getMyNoti = useCallback(async (query = FIRST_PAGE, append = false): Promise<void> => {
    const { current } = latest;
    const { type, list } = current;
    const own = (current.asked += 1);
    const reply = await notificationService.GET_MY_NOTIFICATIONS({ ...query, ...(type !== ALL && { type }) });
    // An answer must not replace that to a later question, nor go on a list that has begun anew since.
    const isLate = append ? list !== current.list : own < current.list;
    if (type !== current.type || isLate) return;
    setFailed(!reply?.success);
    if (!reply?.success) return logFailure('getMyNoti', reply);
    if (!append) current.list = own;
    const received = reply.data ?? [];
    setItems((before = []) => {
      if (!append) return received;
      // What has come in since moves the pages on.
      return [...before, ...received.filter(({ id }) => !before.some((one) => one.id === id))];
    });
    setPage(reply.page ?? {});
  }, []);

  const choose = (type: string) => {
    if (type !== latest.current.type) {
      setItems(undefined);
      setPage({});
      setFailed(false);
    }
    latest.current.type = type;
    setChosen(type);
  };

  const { current_page = 1, last_page = 1, per_page = FIRST_PAGE.per_page } = page;
  const loadMore = async () => {
    if (latest.current.isLoadingMore || current_page >= last_page) return;
    latest.current.isLoadingMore = true;
    setLoadingMore(true);
    // The server counts from one.
    await getMyNoti({ per_page, offset: per_page * current_page + 1 }, true);
    latest.current.isLoadingMore = false;
    setLoadingMore(false);
  };

  return { items, setItems, hasFailed, isLoadingMore, chosen, choose, getMyNoti, loadMore };
};

export const useNotificationCentre = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { handleRouteNotification } = useNotification({ navigation });
  const request = useRequest();
  const cover = useCover();
  const { setItems, choose, getMyNoti, ...list } = useList();
  const [unread, setUnread] = useState<NotificationCounts>({});

  /** Marking everything as read answers with the counts too. */
  const getCountNotifications = useCallback(
    async (markAll = false) => {
      const reply = await notificationService.GET_COUNT_MY_NOTIFICATIONS(markAll ? { mark_as_read: 'all' } : undefined);
      if (reply?.success) {
        const counts = reply.data ?? {};
        setUnread(counts);
        dispatch(setNotificationCount(Object.values(counts).reduce((sum, count) => sum + (Number(count) || 0), 0)));
        await getMyNoti();
      }
      return reply;
    },
    [dispatch, getMyNoti],
  );

  useEffect(() => {
    void cover(getMyNoti);
    const count = async () => void (await getCountNotifications());
    void count();
    Event.emit('GET_COUNT_NOTIFICATION');
  }, [cover, getMyNoti, getCountNotifications]);

  const updateMyNoti = async ({ id, notification_type = '', acknowledged_at }: NotificationItem) => {
    const reply = await notificationService.UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID(id);
    Event.emit('GET_COUNT_NOTIFICATION');
    if (!reply?.success || acknowledged_at) return;
    const now = new Date().toISOString();
    setItems((before) => before?.map((one) => (one.id === id ? { ...one, acknowledged_at: now } : one)));
    setUnread((before) => ({ ...before, [notification_type]: (before[notification_type] ?? 0) - 1 }));
  };

  const reload = () => cover(getMyNoti);

  return {
    ...list,
    categories: categoriesFor(list.chosen, unread),
    reload,
    readAll: () => request(() => getCountNotifications(true)),

    handleClickMenu: ({ type }: NotificationCategory) => {
      choose(type);
      void reload();
    },

    handleCardPress: (item: NotificationItem) => {
      void updateMyNoti(item);
      const given = Object.entries(item).filter(([, value]) => value !== null && value !== undefined);
      handleRouteNotification({ data: Object.fromEntries(given.map(([name, value]) => [name, String(value)])) });
    },
  };
};
