import { useCallback, useEffect, useRef } from 'react';
import { useLoadingModal } from './useLoadingModal';

/** Lays the loading modal over a screen while its content loads: until the last load has ended or the screen is left. */
export const useCover = () => {
  const openLoading = useLoadingModal();
  const covers = useRef(new Set<() => void>());

  useEffect(() => {
    const open = covers.current;
    return () => open.forEach((lift) => lift());
  }, []);

  return useCallback(
    async (load: () => Promise<unknown>): Promise<void> => {
      const lift = openLoading();
      covers.current.add(lift);
      try {
        await load();
      } finally {
        lift();
        covers.current.delete(lift);
      }
    },
    [openLoading],
  );
};
