import { useStore } from 'react-redux';
import { imagePicker } from '@/platform/imagePicker';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';
import type { RootState } from '@/store/types';
import { setUser, userState } from '@/store/user';

const SIZE = { width: 512, height: 512 };
/** The server wants these words whatever the picture's format is. */
const PREFIX = 'data:image/png;base64,';

/** Lets the person replace his or her profile picture. Whatever goes wrong, the old one stays. */
export const useProfilePicture = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return async () => {
    const picked = await imagePicker.fromGallery(SIZE);
    if (picked.outcome !== 'done') return;
    dispatch(openModalLoading());
    try {
      const fields = { profile_picture_base64: PREFIX + picked.picture.base64 };
      const result = await userService.UPDATE_USER_PROFILE(fields);
      // The record of this moment: it may have changed while the picture was on its way.
      if (result?.success) dispatch(setUser({ ...userState(store.getState()).user, profile: result.data }));
    } catch {
      // The picture that still shows tells it.
    } finally {
      dispatch(closeModalLoading());
    }
  };
};
