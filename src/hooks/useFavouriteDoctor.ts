import { doctorsService } from '@/services/doctorsService';
import type { Id } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { setModalFav } from '@/store/modal';
import { dayjs } from '@/utils/date';
import { useRequest } from './useRequest';

export interface Favourite {
  doctorID?: Id;
  /** When the person liked the doctor; empty unless the doctor is a favourite. */
  isFav?: string | null;
  /** Gets the server's new record; the card itself keeps none. */
  callBack?: (relation: unknown) => void;
}

/** Adds the doctor to the person's favourites, or takes the doctor out. A refusal is told. */
export const useFavouriteDoctor = ({ doctorID, isFav, callBack }: Favourite) => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  return async () => {
    if (doctorID === undefined) return;
    const body = { like_at: isFav ? null : dayjs().format('YYYY-MM-DD') };
    const result = await request(() => doctorsService.UPDATE_MY_DOCTOR_BY_ID(doctorID, body));
    if (!result?.success) return;
    dispatch(setModalFav({ isOpen: true, isFav: !isFav }));
    callBack?.(result.data);
  };
};
