import { parseQueryString, type QueryValues } from '@/utils/query';
import { list } from './answers';
import { apiClient } from './apiClient';
import { withoutLook } from './isRefusal';
import { path } from './path';
import type { Id } from './types/core';
import type { FitVideo, FitVideoCategory } from './types/home';

export const allYouCanFitService = {
  GET_FIT_VIDEO: (params?: { keyword?: string }) =>
    list(apiClient.get<FitVideoCategory[]>('/user-api/fit_video_categories', params)),
  GET_FIT_VIDEO_LIST_BY_CATEGORY_ID: (categoryId: Id, query?: QueryValues) =>
    list(
      apiClient.get<FitVideo[]>(path`/user-api/fit_video_categories/${categoryId}/videos` + parseQueryString(query)),
    ),
  /** Null takes the mark back. */
  LIKE_FIT_VIDEO: (videoId: Id, query: { like_at: string | null }) =>
    withoutLook(apiClient.patch(path`/user-api/fit_videos/${videoId}/users/me` + parseQueryString(query))),
};
