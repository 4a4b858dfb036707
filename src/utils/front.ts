import { useSyncExternalStore } from 'react';
import { createWatchers } from './watchers';

export interface Place {
  key: string;
  name: string;
  params?: object;
  state?: Places;
}

interface Places {
  key?: string;
  index?: number;
  routes: Place[];
}

/** Tells the open screens. Until the app has navigation, everything counts as in front. */
let read: () => unknown = () => undefined;
const { watch, tell } = createWatchers();

const inFront = (state?: Places): Place[] => {
  const place = state?.routes[state.index ?? state.routes.length - 1];
  return place ? [place, ...inFront(place.state)] : [];
};

const isOpen = (key: string, state?: Places): boolean =>
  !!state?.routes.some((place) => place.key === key || isOpen(key, place.state));

/** Which screen the person looks at. The root view tells when it changes. */
export const front = {
  follow: (getRootState: () => unknown) => {
    read = getRootState;
  },
  changed: tell,
  watch,
  /** The screens that lie over one another. */
  root: () => read() as Places | undefined,
  screen: (): Place | undefined => inFront(read() as Places).at(-1),
  /** Whether this screen, or one inside of it, is the one in front. */
  shows: (key?: string): boolean => {
    if (!key) return true;
    const places = inFront(read() as Places);
    return !places.length || places.some((place) => place.key === key);
  },
  /** Whether it has been left for good. */
  hasLost: (key?: string): boolean => {
    if (!key) return false;
    const state = read() as Places | undefined;
    return !!state && !isOpen(key, state);
  },
  /** Runs this once that holds: at once, or when another screen has come to the front. */
  once: (holds: () => boolean, run: () => void): void => {
    if (holds()) return run();
    const stop = watch(() => {
      if (!holds()) return;
      stop();
      run();
    });
  },
  /**
   * Runs this while the screen is in front: at once, or when it returns. If it has been left for good, `otherwise` runs
   * in its place.
   */
  when: (key: string | undefined, run: () => void, otherwise?: () => void): void =>
    front.once(
      () => front.shows(key) || front.hasLost(key),
      () => (front.shows(key) ? run() : otherwise?.()),
    ),
};

export const useFront = <Value extends string | boolean | undefined>(look: () => Value): Value =>
  useSyncExternalStore(watch, look);
