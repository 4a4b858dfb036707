import type { ApiResult } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalGuest, setModalFav } from '@/store/modal';
import { userState } from '@/store/user';
import { useRequest } from '@/utils/useRequest';

interface Likeable {
  me?: { like_at?: string | null } | null;
}

/** Turns the mark around, shows what the server then knows, and says so. Only whoever is signed in has marks. */
export const useLike = () => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  const { isGuest } = useAppSelector(userState);

  return async (
    { me }: Likeable,
    likeAt: () => string,
    send: (body: { like_at: string | null }) => Promise<ApiResult>,
    reload: () => Promise<unknown>,
  ): Promise<void> => {
    if (isGuest) {
      dispatch(openModalGuest());
      return;
    }
    const isLiked = !!me?.like_at;
    const reply = await request(async () => {
      const sent = await send({ like_at: isLiked ? null : likeAt() });
      if (sent.success) await reload();
      return sent;
    });
    if (reply?.success) dispatch(setModalFav({ isOpen: true, isFav: !isLiked }));
  };
};
