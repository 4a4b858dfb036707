import type { Orientation } from './types';

export type { Orientation } from './types';

/** A browser locks only a full-screen page, which the app is not. */
export const orientation: Orientation = {
  canTurn: false,
  lockPortrait: async () => 'unavailable',
  lockLandscape: async () => 'unavailable',
};
