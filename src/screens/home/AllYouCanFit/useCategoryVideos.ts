import { usePagedList } from '@/hooks/usePagedList';
import { allYouCanFitService } from '@/services/allYouCanFitService';
import type { Id } from '@/services/types/core';
import type { QueryValues } from '@/utils/query';

/** The server chooses how many come at a time. */
const getVideos = (idCategory: Id, { offset }: QueryValues) =>
  allYouCanFitService.GET_FIT_VIDEO_LIST_BY_CATEGORY_ID(idCategory, offset ? { offset } : undefined);

/** All videos of a category. */
export const useCategoryVideos = (idCategory: Id = '') =>
  usePagedList(getVideos, [idCategory, { per_page: 10 }], { covers: true });
