import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { Event } from '@/utils/Event';

/** When things may have changed at the hospital: the person comes back to the app, or reads that there is news. */
export const onNews = (run: () => void): (() => void) => {
  const returning = AppState.addEventListener('change', (state) => {
    if (state === 'active') run();
  });
  Event.on('HOSPITAL_NEWS', run);
  return () => {
    returning.remove();
    Event.off('HOSPITAL_NEWS', run);
  };
};

/**
 * Runs each time the person comes back to the screen from another one, not when it opens; and `fromOutside` when he
 * or she comes back to the app there, or reads there that a message has come. `led` runs instead when something leads
 * there with its parameters anew: a message, or a step that has just changed what stands there.
 */
export const useOnReturn = (run: () => unknown, fromOutside?: () => unknown, led = run): void => {
  const latest = useRef({ run, fromOutside, led });
  useEffect(() => {
    latest.current = { run, fromOutside, led };
  });
  const isOpened = useRef(false);
  const { params } = useRoute();
  const known = useRef(params);
  useFocusEffect(
    useCallback(() => {
      const { run, led } = latest.current;
      if (isOpened.current) (known.current === params ? run : led)();
      known.current = params;
      return onNews(() => latest.current.fromOutside?.());
    }, [params]),
  );
  // What opens beneath another screen is returned to when that one closes.
  useEffect(() => {
    isOpened.current = true;
  }, []);
};
