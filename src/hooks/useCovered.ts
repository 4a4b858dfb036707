import { useEffect } from 'react';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';

/** Lays the loading modal over a screen until what it shows has come. */
export const useCovered = (isWaiting: boolean): void => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isWaiting) return undefined;
    dispatch(openModalLoading());
    return () => void dispatch(closeModalLoading());
  }, [isWaiting, dispatch]);
};
