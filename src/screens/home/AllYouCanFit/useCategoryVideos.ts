import { useCovered } from '@/hooks/useCovered';
import { usePagedList } from '@/screens/shared/usePagedList';
import { allYouCanFitService } from '@/services/allYouCanFitService';
import type { Id } from '@/services/types/core';
import type { FitVideo } from '@/services/types/home';

/** All videos of a category. The server chooses how many come at a time. */
export const useCategoryVideos = (idCategory: Id = '') => {
  const list = usePagedList<FitVideo>(
    ({ offset }) => allYouCanFitService.GET_FIT_VIDEO_LIST_BY_CATEGORY_ID(idCategory, offset ? { offset } : undefined),
    { per_page: 10 },
  );
  useCovered(list.isLoading && !list.items);
  return list;
};
