import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';
import { front } from '@/utils/front';

export interface LoadingOptions {
  /** For what a screen does for the one that stands above it: that one is covered. */
  fromBeneath?: boolean;
}

/** Lays the loading modal over this screen until the returned function is called. Others may need it still. */
export const useLoadingModal = ({ fromBeneath = false }: LoadingOptions = {}) => {
  const dispatch = useAppDispatch();
  const own = useContext(NavigationRouteContext)?.key;

  return useCallback((): (() => void) => {
    const screen = (!fromBeneath && own) || front.screen()?.key;
    dispatch(openModalLoading(screen));
    let isOver = false;
    return () => {
      if (!isOver) dispatch(closeModalLoading(screen));
      isOver = true;
    };
  }, [dispatch, own, fromBeneath]);
};
