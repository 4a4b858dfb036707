import { useCallback, useRef, useState } from 'react';
import { articleService } from '@/services/articleService';
import { bannerService } from '@/services/bannerService';
import { packageService } from '@/services/packageService';
import type { ApiResult } from '@/services/types/core';
import type { Banner } from '@/services/types/home';
import { logFailure } from '@/store/loaders/logFailure';
import type { QueryValues } from '@/utils/query';

/** Tells each load whether a newer one has begun: what it still answers then belongs to another hospital. */
const useLatest = () => {
  const latest = useRef(0);
  return useCallback(() => {
    const own = (latest.current += 1);
    return () => latest.current === own;
  }, []);
};

/** Nothing after a failure. */
const listOf = async <Item>(name: string, request: Promise<ApiResult<Item[]>>): Promise<Item[] | undefined> => {
  try {
    const reply = await request;
    if (reply?.success === true) return reply.data ?? [];
    logFailure(name, reply);
  } catch (error) {
    logFailure(name, error);
  }
  return undefined;
};

/** The highlights of a hospital, or everything where nothing is highlighted. After a failure the list stays. */
const useHighlights = <Item>(name: string, ask: (query: QueryValues) => Promise<ApiResult<Item[]>>) => {
  const [items, setItems] = useState<Item[]>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const begin = useLatest();

  const load = useCallback(
    async (accountKey?: string): Promise<void> => {
      const isLatest = begin();
      const attempt = async (onlyHighlights: boolean): Promise<void> => {
        const query = { ...(onlyHighlights && { is_highlight: true }), ...(accountKey && { account_key: accountKey }) };
        const list = await listOf(name, ask(query));
        if (!isLatest()) return;
        if (onlyHighlights && list?.length === 0) {
          void attempt(false);
          return;
        }
        if (list) setItems(list);
        setFailed(!list);
        setLoading(false);
      };
      await attempt(true);
    },
    [name, ask, begin],
  );

  return { items, isLoading, hasFailed, load };
};

/** Keeps the place of the exercise videos, which come first whatever the hospital advertises. */
export const VIDEOS: Banner = { id: 99, name: 'All You Can fit Index0' };

const useBanners = () => {
  const [items, setItems] = useState([VIDEOS]);
  const [hasFailed, setFailed] = useState(false);
  const begin = useLatest();

  const load = useCallback(
    async (accountKey?: string): Promise<void> => {
      const isLatest = begin();
      const list = await listOf('getBanner', bannerService.GET_BANNER(accountKey));
      if (!isLatest()) return;
      setItems([VIDEOS, ...(list ?? [])]);
      setFailed(!list);
    },
    [begin],
  );

  return { items, hasFailed, load };
};

/** What the home screen shows of a hospital; without one, of all. No load fails outward. */
export const useContent = (accountKey?: string) => {
  const packages = useHighlights('getPackageList', packageService.GET_LIST_PACKAGES);
  const articles = useHighlights('getArticle', articleService.GET_ARTICLE);
  const banners = useBanners();

  const [loadPackages, loadArticles, loadBanners] = [packages.load, articles.load, banners.load];
  const load = useCallback(
    () => Promise.all([loadArticles(accountKey), loadBanners(accountKey), loadPackages(accountKey)]),
    [accountKey, loadArticles, loadBanners, loadPackages],
  );

  const lacks = { articles: articles.hasFailed, banners: banners.hasFailed, packages: packages.hasFailed };
  /** Asks again for what a lost connection has kept away. */
  const loadMissing = useCallback(
    () =>
      Promise.all([
        lacks.articles && loadArticles(accountKey),
        lacks.banners && loadBanners(accountKey),
        lacks.packages && loadPackages(accountKey),
      ]),
    [accountKey, lacks.articles, lacks.banners, lacks.packages, loadArticles, loadBanners, loadPackages],
  );

  return { packages, articles, banners, load, loadMissing, isMissing: Object.values(lacks).some(Boolean) };
};
