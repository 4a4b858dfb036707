import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { allYouCanFitService } from '@/services/allYouCanFitService';
import { useDebounce } from '@/utils/useDebounce';
import { useLikeVideo } from './useLikeVideo';

const TYPING_MS = 1300;

export const useAllYouCanFit = () => {
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search.trim(), TYPING_MS);
  const { data, hasFailed, reload, refresh } = useLoad(
    allYouCanFitService.GET_FIT_VIDEO,
    [keyword ? { keyword } : undefined],
    { covers: true, keeps: true },
  );
  // The other screens of the videos may have changed the hearts.
  useOnReturn(refresh);

  return {
    search,
    setSearch,
    isTyping: search.trim() !== keyword,
    categories: data,
    hasFailed,
    reload,
    patchLikeVideo: useLikeVideo(refresh),
  };
};
