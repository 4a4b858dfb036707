import { useCallback, useEffect, useRef, useState } from 'react';
import type { ApiResult, Page } from '@/services/types/core';
import type { QueryValues } from '@/utils/query';

const PER_PAGE = 10;

export type LoadPlaces<Row> = (query: QueryValues) => Promise<ApiResult<Row[]>>;

/** The places of one level, ten at a time. `load` must stay the same while its list does. */
export const usePlaceLevel = <Row>(load: LoadPlaces<Row>, sort_by?: string) => {
  const [rows, setRows] = useState<Row[]>();
  const [page, setPage] = useState<Page>();
  const [state, setState] = useState<'loading' | 'failed' | 'done'>('loading');
  const latest = useRef(0);

  const fetchRows = useCallback(
    (after?: Page) => {
      const mine = (latest.current += 1);
      const query = { per_page: PER_PAGE, sort_by, order_by: 'asc' };
      void load(after ? { ...query, offset: after.current_page * PER_PAGE, append: true } : query).then((reply) => {
        if (mine !== latest.current) return;
        setState(reply.success ? 'done' : 'failed');
        if (!reply.success) return;
        setRows((before = []) => (after ? [...before, ...(reply.data ?? [])] : (reply.data ?? [])));
        setPage(reply.page);
      });
    },
    [load, sort_by],
  );

  useEffect(() => {
    fetchRows();
    return () => {
      latest.current += 1;
    };
  }, [fetchRows]);

  const start = (after?: Page) => {
    setState('loading');
    fetchRows(after);
  };

  return {
    rows,
    state,
    refresh: () => start(),
    retry: () => start(rows && page),
    loadMore: () => {
      if (state === 'done' && page && page.to < page.total) start(page);
    },
  };
};
