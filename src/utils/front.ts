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
  /** Runs this while the screen is in front: at once, when it returns, or never if it has been left for good. */
  when: (key: string | undefined, run: () => void): void => {
    if (front.shows(key)) return run();
    const stop = watch(() => {
      if (front.hasLost(key)) stop();
      else if (front.shows(key)) {
        stop();
        run();
      }
    });
  },
};

export const useFront = <Value extends string | boolean | undefined>(look: () => Value): Value =>
  useSyncExternalStore(watch, look);
