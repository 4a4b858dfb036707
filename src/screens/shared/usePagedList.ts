import { useCallback, useEffect, useRef, useState } from 'react';
import type { ApiResult, Id, Page } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { tellFailure } from '@/store/modal';
import type { QueryValues } from '@/utils/query';

interface Options {
  per_page: number;
  /** Another keyword loads another list. */
  keyword?: string;
}

interface Loaded<Item> {
  /** Absent until the first answer has come. */
  items?: Item[];
  page?: Page;
  /** The keyword that has been answered. */
  keyword?: string;
  hasFailed: boolean;
}

/** Each once: what has come in since moves the pages on, and then an entry comes twice. */
const unique = <Item extends { id: Id }>(items: Item[]): Item[] => [
  ...new Map(items.map((item) => [item.id, item])).values(),
];

export type PagedList<Item extends { id: Id }> = ReturnType<typeof usePagedList<Item>>;

/**
 * A list that the server sends page by page. Only the answer to the latest question is shown, and a failure is
 * told and leaves what was there.
 */
export const usePagedList = <Item extends { id: Id }>(
  load: (query: QueryValues) => Promise<ApiResult<Item[]>>,
  { per_page, keyword = '' }: Options,
) => {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<Loaded<Item>>({ hasFailed: false });
  const [asking, setAsking] = useState<'again' | 'more'>();
  const latest = useRef({ load, asked: 0, offset: 0, isLoading: false });
  useEffect(() => {
    latest.current.load = load;
  });

  const ask = useCallback(
    async (offset: number): Promise<void> => {
      const { current } = latest;
      const own = (current.asked += 1);
      current.offset = offset;
      current.isLoading = true;
      const reply = await current.load({ per_page, offset, ...(keyword && { keyword }) });
      if (own !== current.asked) return;
      current.isLoading = false;
      setAsking(undefined);
      if (!reply.success) {
        logFailure('usePagedList', reply);
        dispatch(tellFailure());
        setLoaded((before) => ({
          ...before,
          // What was found for another keyword is no answer to this one.
          items: (before.keyword ?? keyword) === keyword ? before.items : undefined,
          keyword,
          hasFailed: true,
        }));
        return;
      }
      const received = reply.data ?? [];
      setLoaded(({ items: before = [] }) => ({
        items: unique(offset ? [...before, ...received] : received),
        page: reply.page,
        keyword,
        hasFailed: false,
      }));
    },
    [per_page, keyword, dispatch],
  );

  useEffect(() => {
    const { current } = latest;
    void ask(0);
    return () => {
      // Nobody waits for the answer any more.
      current.asked += 1;
    };
  }, [ask]);

  const reload = useCallback(() => {
    setAsking('again');
    return ask(0);
  }, [ask]);

  /** Asks again for what has failed: a long list goes on where it had stopped. */
  const retry = () => {
    setAsking(latest.current.offset ? 'more' : 'again');
    return ask(latest.current.offset);
  };

  const loadMore = () => {
    const { current_page = 1, last_page = 1, per_page: size = per_page } = loaded.page ?? {};
    // After a failure the person decides: the end of a list is reached again and again.
    if (latest.current.isLoading || loaded.hasFailed || current_page >= last_page) return;
    setAsking('more');
    // The server counts from one.
    void ask(size * current_page + 1);
  };

  return {
    items: loaded.items,
    hasFailed: loaded.hasFailed,
    isLoading: loaded.keyword !== keyword || asking === 'again',
    isLoadingMore: asking === 'more',
    reload,
    retry,
    loadMore,
  };
};
