import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/**
 * Runs each time the person comes back to the screen from another one, not when it opens; and `fromOutside` when he or
 * she comes back to the app there.
 */
export const useOnReturn = (run: () => unknown, fromOutside?: () => unknown): void => {
  const latest = useRef({ run, fromOutside });
  useEffect(() => {
    latest.current = { run, fromOutside };
  });
  const isOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) latest.current.run();
      const returning = AppState.addEventListener('change', (state) => {
        if (state === 'active') latest.current.fromOutside?.();
      });
      return () => returning.remove();
    }, []),
  );
  // What opens beneath another screen is returned to when that one closes.
  useEffect(() => {
    isOpened.current = true;
  }, []);
};
