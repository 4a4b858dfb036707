import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { NotificationCounts, NotificationItem } from './types/home';

export const notificationService = {
  GET_MY_NOTIFICATIONS: (query?: QueryValues) =>
    list(apiClient.get<NotificationItem[]>(`/user-api/users/me/notifications${parseQueryString(query)}`)),
  UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID: (notificationId: Id) =>
    apiClient.patch(path`/user-api/users/me/notifications/${notificationId}`),
  GET_COUNT_MY_NOTIFICATIONS: (query?: { mark_as_read?: 'all' }) =>
    record(apiClient.get<NotificationCounts>(`/user-api/users/me/notification_count${parseQueryString(query)}`)),
};
