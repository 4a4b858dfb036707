import { useRef } from 'react';

/** Drops presses that follow the last accepted one too soon, so that a double tap does not act twice. */
export const usePressGuard = (onPress: (() => unknown) | undefined, delay: number) => {
  const accepted = useRef(0);
  return () => {
    const now = Date.now();
    const since = now - accepted.current;
    // A clock that was set back must not lock the button.
    if (since >= 0 && since <= delay) return;
    accepted.current = now;
    onPress?.();
  };
};
