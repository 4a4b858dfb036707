import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isLiked } from './doOnce';
import { path } from './path';
import type { Id } from './types/core';
import type { Article } from './types/home';

export const articleService = {
  GET_ARTICLE: (query?: QueryValues) => list(apiClient.get<Article[]>(`/user-api/articles${parseQueryString(query)}`)),
  GET_ARTICLE_BY_ID: (articleId: Id) => record(apiClient.get<Article>(path`/user-api/articles/${articleId}`)),
  LIKE_ARTICALE_BY_ID: (articleId: Id, { like_at }: { like_at: string | null }) =>
    doOnce<unknown>({
      of: ['article', articleId, !!like_at],
      send: () => apiClient.patch(path`/user-api/articles/${articleId}`, { like_at }),
      look: isLiked(() => articleService.GET_ARTICLE_BY_ID(articleId), like_at),
    }),
};
