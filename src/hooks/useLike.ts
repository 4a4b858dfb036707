import type { ApiResult } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalGuest, setModalFav } from '@/store/modal';
import { userState } from '@/store/user';
import { useRequest } from './useRequest';

interface Likeable {
  me?: { like_at?: string | null } | null;
}

/** Turns the mark around and says so once the server has it. Only whoever is signed in has marks. */
export const useLike = () => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  const { isGuest } = useAppSelector(userState);

  return async (
    { me }: Likeable,
    likeAt: () => string,
    send: (body: { like_at: string | null }) => Promise<ApiResult>,
    /** Runs behind the loading modal, so that the heart has changed when it goes. */
    follow: (likeAt: string | null) => unknown,
  ): Promise<void> => {
    if (isGuest) {
      dispatch(openModalGuest());
      return;
    }
    const isLiked = !!me?.like_at;
    const reply = await request(async () => {
      const like_at = isLiked ? null : likeAt();
      const sent = await send({ like_at });
      if (sent.success) await follow(like_at);
      return sent;
    });
    if (reply?.success) dispatch(setModalFav({ isOpen: true, isFav: !isLiked }));
  };
};
