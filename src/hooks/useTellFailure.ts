import { useCallback } from 'react';
import { useAppDispatch } from '@/store';
import { setModalErrorText } from '@/store/modal';

/** Tells on a card above the screen that something has not come. */
export const useTellFailure = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    () =>
      void dispatch(
        setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
      ),
    [dispatch],
  );
};
