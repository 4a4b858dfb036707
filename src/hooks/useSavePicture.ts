import { type RefObject, useCallback } from 'react';
import type { View } from 'react-native';
import { capture } from '@/platform/capture';
import { useAppDispatch } from '@/store';
import { setModalSavePic } from '@/store/modal';

/** Keeps a part of a screen among the person's photos, and tells whether that worked. */
export const useSavePicture = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    async (view: RefObject<View | null>, name: string): Promise<void> => {
      const outcome = await capture.savePicture(view, name);
      // Whoever has just refused the access knows it.
      if (outcome !== 'denied')
        dispatch(setModalSavePic({ isOpen: true, isSuccess: outcome === 'done', isIcons: true }));
    },
    [dispatch],
  );
};
