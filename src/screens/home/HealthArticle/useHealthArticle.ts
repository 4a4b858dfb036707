import { useCallback, useEffect, useState } from 'react';
import { usePagedList } from '@/screens/shared/usePagedList';
import { articleService } from '@/services/articleService';
import type { Article } from '@/services/types/home';
import { logFailure } from '@/store/loaders/logFailure';

const PAGE = 6;

/** The articles that a hospital puts first. Only hospitals have any. */
const useHighlights = (accountKey?: string) => {
  const [highlights, setHighlights] = useState<Article[]>([]);

  const getHightLightArtical = useCallback(() => {
    if (!accountKey) return undefined;
    const query = { per_page: PAGE, offset: 0, is_highlight: true, account_key: accountKey };
    return articleService.GET_ARTICLE(query).then((reply) => {
      if (reply.success) setHighlights(reply.data ?? []);
      else logFailure('getHightLightArtical', reply);
    });
  }, [accountKey]);

  useEffect(() => {
    void getHightLightArtical();
  }, [getHightLightArtical]);

  return { highlights, getHightLightArtical };
};

/** The articles of one hospital, or of all. Whoever shows another hospital begins anew. */
export const useArticles = (accountKey: string | undefined, keyword: string) => {
  const { highlights, getHightLightArtical } = useHighlights(accountKey);
  const list = usePagedList(
    (query) => articleService.GET_ARTICLE({ ...query, ...(accountKey && { account_key: accountKey }) }),
    { per_page: PAGE, keyword },
  );
  return {
    ...list,
    highlights,
    retry: () => Promise.all([list.retry(), getHightLightArtical()]),
  };
};
