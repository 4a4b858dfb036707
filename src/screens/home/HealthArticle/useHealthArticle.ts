import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { articleService } from '@/services/articleService';

const PAGE = 6;

/** The articles of one hospital, or of all. Whoever shows another hospital begins anew. */
export const useArticles = (accountKey: string | undefined, keyword: string) => {
  // Only hospitals put any first.
  const highlights = useLoad(
    articleService.GET_ARTICLE,
    accountKey && [{ per_page: PAGE, offset: 0, is_highlight: true, account_key: accountKey }],
  );
  const list = usePagedList(
    articleService.GET_ARTICLE,
    [{ per_page: PAGE, keyword: keyword || undefined, account_key: accountKey || undefined }],
    { keeps: true },
  );
  return {
    ...list,
    /** Nothing while they are awaited. */
    highlights: highlights.isWaiting ? undefined : (highlights.data ?? []),
    retry: () => Promise.all([list.retry(), highlights.reload()]),
  };
};
