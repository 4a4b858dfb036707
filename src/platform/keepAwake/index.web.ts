/*
 * Holds a screen wake lock while the page is visible and asks again each time it comes back into
 * view, until the returned function is called.
 */
import type { KeepAwake } from './types';

export type { KeepAwake } from './types';

export const keepAwake: KeepAwake = () => {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  // A browser lets go whenever its page is hidden.
  const hold = () => {
    if (document.visibilityState === 'visible') {
      lock = navigator.wakeLock?.request('screen').catch(() => undefined);
    }
  };
  hold();
  document.addEventListener('visibilitychange', hold);
  return () => {
    document.removeEventListener('visibilitychange', hold);
    // Waits for the request, so that a lock granted late is released too.
    void lock?.then((one) => one?.release());
  };
};
