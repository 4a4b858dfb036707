import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { Article } from './types/home';

export const articleService = {
  GET_ARTICLE: (query?: QueryValues) => list(apiClient.get<Article[]>(`/user-api/articles${parseQueryString(query)}`)),
  GET_ARTICLE_BY_ID: (articleId: Id) => record(apiClient.get<Article>(path`/user-api/articles/${articleId}`)),
  LIKE_ARTICALE_BY_ID: (articleId: Id, body: { like_at: string | null }) =>
    apiClient.patch(path`/user-api/articles/${articleId}`, body),
};
