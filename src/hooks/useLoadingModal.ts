import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';
import { front } from '@/utils/front';

/** Lays the loading modal over this screen until the returned function is called. Others may need it still. */
export const useLoadingModal = () => {
  const dispatch = useAppDispatch();
  const own = useContext(NavigationRouteContext)?.key;

  return useCallback((): (() => void) => {
    // A screen may also serve the one that stands above it.
    const screen = own && front.shows(own) ? own : front.screen()?.key;
    dispatch(openModalLoading(screen));
    let isOver = false;
    return () => {
      if (!isOver) dispatch(closeModalLoading(screen));
      isOver = true;
    };
  }, [dispatch, own]);
};
