import { parseQueryString } from '@/utils/query';
import { list } from './answers';
import { apiClient } from './apiClient';
import type { Announcement, Banner } from './types/home';

export const bannerService = {
  GET_BANNER: (accountKey?: string) =>
    list(
      apiClient.get<Banner[]>(
        // The slash is part of this address; the list of all banners has none.
        accountKey ? `/user-api/banners/${parseQueryString({ account_key: accountKey })}` : '/user-api/banners',
      ),
    ),
  GET_ANNOUNCEMENT_LIST: (query?: { lastseen_ts?: string }) =>
    list(apiClient.get<Announcement[]>(`/user-api/announcements${parseQueryString(query)}`)),
};
