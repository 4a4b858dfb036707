import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Runs each time the person comes back to the screen from another one, not when it opens. */
export const useOnReturn = (run: () => void): void => {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const isOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOpened.current) latest.current();
      isOpened.current = true;
    }, []),
  );
};
