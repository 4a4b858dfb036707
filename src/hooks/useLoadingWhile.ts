import { useEffect } from 'react';
import { useLoadingModal } from './useLoadingModal';

/** Lays the loading modal over a screen until what it shows has come. */
export const useLoadingWhile = (isWaiting: boolean): void => {
  const openLoading = useLoadingModal();
  useEffect(() => (isWaiting ? openLoading() : undefined), [isWaiting, openLoading]);
};
