import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { packageService } from '@/services/packageService';

const OPTIONS = { keeps: true };

/** The packages of one hospital, or of all. Whoever shows another hospital begins anew. */
export const usePackages = (accountKey: string | undefined, keyword: string) => {
  const account_key = accountKey || undefined;
  const query = { per_page: 4, keyword: keyword || undefined, account_key };
  const highlights = useLoad(packageService.GET_LIST_PACKAGES, [{ is_highlight: true, account_key }]);
  const forMe = usePagedList(packageService.GET_LIST_PACKAGES_FOR_ME, [{ ...query, is_highlight: true }], OPTIONS);
  const all = usePagedList(packageService.GET_LIST_PACKAGES, [query], OPTIONS);

  return {
    /** Nothing while they are awaited. */
    highlights: highlights.isWaiting ? undefined : (highlights.data ?? []),
    lists: { forMe, all },
    /** What has kept one list away has kept the others away too. */
    retry: () => {
      void highlights.reload();
      for (const list of [forMe, all]) if (list.hasFailed) void list.reload();
    },
  };
};
