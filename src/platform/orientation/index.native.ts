import * as ScreenOrientation from 'expo-screen-orientation';
import type { Outcome } from '../outcome';
import type { Orientation } from './types';

export type { Orientation } from './types';

const lock = async (to: ScreenOrientation.OrientationLock): Promise<Outcome> => {
  try {
    await ScreenOrientation.lockAsync(to);
    return 'done';
  } catch {
    return 'unavailable';
  }
};

export const orientation: Orientation = {
  canTurn: true,
  lockPortrait: () => lock(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockLandscape: () => lock(ScreenOrientation.OrientationLock.LANDSCAPE),
};
