import { imagePicker } from '@/platform/imagePicker';
import { useAppDispatch } from '@/store';
import { changeProfile } from '@/store/loaders/changeProfile';
import { useRequest } from './useRequest';

const SIZE = { width: 512, height: 512 };
/** Stands before the data of every picture, JPEG files too. */
const PREFIX = 'data:image/png;base64,';

/** Lets the person replace his or her profile picture. Whatever goes wrong, the old one stays. */
export const useProfilePicture = () => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  return async () => {
    const picked = await imagePicker.fromGallery(SIZE);
    if (picked.outcome !== 'done') return;
    const fields = { profile_picture_base64: PREFIX + picked.picture.base64 };
    await request(() => dispatch(changeProfile(fields)));
  };
};
