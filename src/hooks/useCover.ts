import { useCallback, useEffect, useRef } from 'react';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';

/** Lays the loading modal over a screen while its content loads: until the last load has ended or the screen is left. */
export const useCover = () => {
  const dispatch = useAppDispatch();
  const running = useRef(0);

  useEffect(
    () => () => {
      if (running.current) dispatch(closeModalLoading());
      running.current = 0;
    },
    [dispatch],
  );

  return useCallback(
    async (load: () => Promise<unknown>): Promise<void> => {
      running.current += 1;
      dispatch(openModalLoading());
      try {
        await load();
      } finally {
        if (running.current) {
          running.current -= 1;
          if (!running.current) dispatch(closeModalLoading());
        }
      }
    },
    [dispatch],
  );
};
