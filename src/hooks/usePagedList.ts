import { useRef, useState } from 'react';
import type { ApiResult, Id, Page } from '@/services/types/core';
import { logFailure } from '@/store/loaders/logFailure';
import type { QueryValues } from '@/utils/query';
import { settle } from './settle';
import { type LoadOptions, type Nothing, useLoad } from './useLoad';

type Query = QueryValues & { per_page: number };

interface Entry {
  id: Id;
}

interface Pages<Item> {
  items: Item[];
  /** The last one. */
  page?: Page;
  hasMore: boolean;
}

interface PagedListOptions extends Omit<LoadOptions, 'mayBeNone' | 'card'> {
  /** The list ends with a page that brings nothing new, whatever the server says of its pages. */
  untilEmpty?: boolean;
}

interface Grown<Item> {
  question: string;
  from: Pages<Item>;
  to: Pages<Item>;
  isLoading?: boolean;
  hasFailed?: boolean;
}

/**
 * Each once: what has come in since moves the pages on, and then an entry comes twice. One without an id can't be told
 * from its like, and shows.
 */
const unique = <Item extends Entry>(items: Item[]): Item[] => [
  ...new Map(items.map((item) => [item.id ?? item, item])).values(),
];

const hasNext = ({ current_page = 1, last_page, to = 0, total = 0 }: Partial<Page> = {}) =>
  last_page === undefined ? to < total : current_page < last_page;

export type PagedList<Item extends Entry> = ReturnType<typeof usePagedList<Item, unknown[]>>;

/**
 * A list that the server sends page by page: the first as `useLoad` has it, the others as the person reads on. The
 * query stands last among the arguments.
 */
export const usePagedList = <Item extends Entry, Own extends unknown[]>(
  request: (...args: [...Own, QueryValues]) => Promise<ApiResult<Item[]>>,
  args: [...Own, Query] | Nothing,
  { untilEmpty, ...options }: PagedListOptions = {},
) => {
  const { per_page, ...query } = (args ? args.at(-1) : {}) as Query;
  const own = (args || []).slice(0, -1) as Own;

  const getPage = async (offset: number, length: number, before?: Pages<Item>): Promise<ApiResult<Pages<Item>>> => {
    // The server is told the page that it has sent last.
    const reply = await request(...own, { per_page: length, ...before?.page, offset, ...query });
    if (!reply.success || !reply.data) return { ...reply, success: false } as ApiResult<Pages<Item>>;
    const { items: known = [] } = before ?? {};
    const items = unique([...known, ...reply.data]);
    const hasMore = untilEmpty ? items.length > known.length : hasNext(reply.page);
    return { success: true, data: { items, page: reply.page, hasMore } };
  };
  const getFirst = (...asked: [...Own, Query]) => getPage(0, (asked.at(-1) as Query).per_page);

  const [grown, setGrown] = useState<Grown<Item>>();
  // Whoever looks again finds a long list as long.
  const question = JSON.stringify(args);
  const { current_page: read = 1, per_page: size = per_page } =
    (grown && grown.question === question && grown.to.page) || {};
  const again: [...Own, Query] = [...own, { ...query, per_page: Math.max(size * read, per_page) }];

  const name = request.name;
  const first = useLoad(getFirst, args, { ...options, name, again });
  const more = grown && grown.from === first.data ? grown : undefined;
  const pages = more ? more.to : first.data;
  const growing = useRef<Pages<Item>>(undefined);

  const grow = async () => {
    const from = first.data;
    // The end that has brought a page may be told once more before that page is drawn.
    if (!from || !pages || first.isLoading || growing.current === pages) return;
    growing.current = pages;
    setGrown({ question, from, to: pages, isLoading: true });
    const { current_page = 1, per_page: size = per_page } = pages.page ?? {};
    // The server counts from one.
    const reply = await settle(() => getPage(size * current_page + 1, per_page, pages));
    if (growing.current !== pages) return;
    if (!reply.success) growing.current = undefined;
    setGrown({ question, from, to: reply.success ? reply.data : pages, hasFailed: !reply.success });
    if (!reply.success) logFailure(name, reply);
  };

  return {
    /** Absent until the first answer has come. */
    items: pages?.items,
    hasFailed: first.hasFailed || !!more?.hasFailed,
    isLoading: first.isLoading,
    isLoadingMore: !!more?.isLoading,
    hasMore: !!pages?.hasMore,
    reload: first.reload,
    refresh: first.refresh,
    /** Asks again for what has failed: a long list goes on where it had stopped. */
    retry: () => (more?.hasFailed ? grow() : first.reload()),
    loadMore: () => {
      // After a failure the person decides: the end of a list is reached again and again.
      if (pages?.hasMore && !more?.hasFailed) void grow();
    },
  };
};
