import { useCallback, useEffect, useState } from 'react';
import { usePagedList } from '@/screens/shared/usePagedList';
import { packageService } from '@/services/packageService';
import type { Package } from '@/services/types/package';
import { logFailure } from '@/store/loaders/logFailure';
import type { QueryValues } from '@/utils/query';

const PAGE = 4;

const useHighlights = (accountKey?: string) => {
  const [highlights, setHighlights] = useState<Package[]>([]);

  const load = useCallback(
    () =>
      packageService
        .GET_LIST_PACKAGES({ is_highlight: true, ...(accountKey && { account_key: accountKey }) })
        .then((reply) => {
          if (reply.success) setHighlights(reply.data ?? []);
          else logFailure('The highlighted packages', reply);
        }),
    [accountKey],
  );

  useEffect(() => {
    void load();
  }, [load]);

  return { highlights, load };
};

/** The packages of one hospital, or of all. Whoever shows another hospital begins anew. */
export const usePackages = (accountKey: string | undefined, keyword: string) => {
  const { highlights, load } = useHighlights(accountKey);
  const at = (query: QueryValues) => ({ ...query, ...(accountKey && { account_key: accountKey }) });
  const options = { per_page: PAGE, keyword };
  const forMe = usePagedList(
    (query) => packageService.GET_LIST_PACKAGES_FOR_ME({ ...at(query), is_highlight: true }),
    options,
  );
  const all = usePagedList((query) => packageService.GET_LIST_PACKAGES(at(query)), options);

  return {
    highlights,
    lists: { forMe, all },
    /** What has kept one list away has kept the others away too. */
    retry: () => {
      void load();
      for (const list of [forMe, all]) if (list.hasFailed) void list.reload();
    },
  };
};
