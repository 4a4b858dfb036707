import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/**
 * Runs each time the person comes back to the screen from another one, or a message leads there once more, not when it
 * opens; and `fromOutside` when he or she comes back to the app there.
 */
export const useOnReturn = (run: () => unknown, fromOutside?: () => unknown): void => {
  const latest = useRef({ run, fromOutside });
  useEffect(() => {
    latest.current = { run, fromOutside };
  });
  const isOpened = useRef(false);
  // Whatever leads to a screen that is in front already brings its parameters anew.
  const { params } = useRoute();
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) latest.current.run();
      const returning = AppState.addEventListener('change', (state) => {
        if (state === 'active') latest.current.fromOutside?.();
      });
      return () => returning.remove();
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [params]),
  );
  // What opens beneath another screen is returned to when that one closes.
  useEffect(() => {
    isOpened.current = true;
  }, []);
};
