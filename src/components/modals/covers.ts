import { type RefObject, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { Platform, type View } from 'react-native';
import { createWatchers } from '@/utils/watchers';
import { enterView, holdPlace } from '../base/focus';

interface Cover {
  id: string;
  level: number;
  leadBack: ReturnType<typeof holdPlace>;
}

/** The screens lie below all of them. */
export const SHEETS = 1;

/** Sheets, windows and the loading modal in sight, in the order in which they have opened. */
let covers: Cover[] = [];
let ground: RefObject<View | null> | undefined;
const { watch, tell } = createWatchers();

const isBeneath = (id: string, level: number): boolean => {
  const own = covers.findIndex((one) => one.id === id);
  return covers.some((one, at) => one.level > level || (own >= 0 && one.level === level && at > own));
};

/** What is beneath can be reached by no screen reader, and in a browser by no keyboard. */
const useUnreachable = (view: RefObject<View | null>, isHidden: boolean) => {
  useLayoutEffect(() => {
    if (Platform.OS === 'web') (view.current as unknown as HTMLElement).toggleAttribute('inert', isHidden);
  }, [view, isHidden]);
  return isHidden;
};

/** For the ground on which the screens stand. Tells whether anything lies over it. */
export const useGround = (view: RefObject<View | null>): boolean => {
  useLayoutEffect(() => {
    ground = view;
  }, [view]);
  return useUnreachable(
    view,
    useSyncExternalStore(watch, () => covers.length > 0),
  );
};

/** Whether a window or the loading modal lies over screens and sheets. */
export const isWindowOpen = (): boolean => covers.some(({ level }) => level > SHEETS);

/**
 * For what lies over the screens: takes the focus while it is open, and gives it back to where it was. Tells whether
 * something else lies over it.
 */
export const useCover = (view: RefObject<View | null>, isOpen: boolean, level: number): boolean => {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    const beneath = covers;
    const own: Cover = { id, level, leadBack: holdPlace() };
    covers = [...covers, own];
    tell();
    enterView(view.current);
    return () => {
      covers = covers.filter((one) => one !== own);
      tell();
      // Once what lies beneath can be reached again.
      setTimeout(() => {
        const since = covers.find((one) => !beneath.includes(one));
        // It was opened from here, or over it: its own way back has gone.
        if (since) since.leadBack = own.leadBack;
        else own.leadBack(ground?.current ?? null);
      });
    };
  }, [view, isOpen, id, level]);
  const isCovered = useSyncExternalStore(watch, () => isBeneath(id, level));
  return useUnreachable(view, !isOpen || isCovered);
};
