import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useCover } from '@/hooks/useCover';
import { allYouCanFitService } from '@/services/allYouCanFitService';
import type { FitVideoCategory } from '@/services/types/home';
import { useAppDispatch } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { tellFailure } from '@/store/modal';
import { useDebounce } from '@/utils/useDebounce';
import { useLikeVideo } from './useLikeVideo';

const TYPING_MS = 1300;

export const useAllYouCanFit = () => {
  const dispatch = useAppDispatch();
  const cover = useCover();
  const [search, setSearch] = useState('');
  const keyword = useDebounce(search.trim(), TYPING_MS);
  const [categories, setCategories] = useState<FitVideoCategory[]>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(0);

  const getListVideoAllYouCanFit = useCallback(async () => {
    const own = (latest.current += 1);
    const reply = await allYouCanFitService.GET_FIT_VIDEO(keyword ? { keyword } : undefined);
    // The answer to an earlier question must not replace that to a later one.
    if (own !== latest.current) return;
    setFailed(!reply.success);
    if (reply.success) {
      setCategories(reply.data ?? []);
      return;
    }
    logFailure('getListVideoAllYouCanFit', reply);
    dispatch(tellFailure());
  }, [keyword, dispatch]);

  const reload = useCallback(() => cover(getListVideoAllYouCanFit), [cover, getListVideoAllYouCanFit]);

  // The other screens of the videos may have changed the hearts.
  useFocusEffect(
    useCallback(() => {
      void reload();
    }, [reload]),
  );

  return {
    search,
    setSearch,
    isTyping: search.trim() !== keyword,
    categories,
    hasFailed,
    reload,
    patchLikeVideo: useLikeVideo(getListVideoAllYouCanFit),
  };
};
