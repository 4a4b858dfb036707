import { parseQueryString } from '@/utils/query';
import { apiClient } from './apiClient';
import type { Announcement, Banner } from './types/home';

export const bannerService = {
  GET_BANNER: (accountKey?: string) =>
    apiClient.get<Banner[]>(
      // The server knows the filtered list with a slash only.
      accountKey ? `/user-api/banners/${parseQueryString({ account_key: accountKey })}` : '/user-api/banners',
    ),
  GET_ANNOUNCEMENT_LIST: (query?: { lastseen_ts?: string }) =>
    apiClient.get<Announcement[]>(`/user-api/announcements${parseQueryString(query)}`),
};
