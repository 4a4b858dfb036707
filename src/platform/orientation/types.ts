import type { Outcome } from '../outcome';

export interface Orientation {
  /** Whether the app can turn the screen at all. */
  canTurn: boolean;
  lockPortrait(): Promise<Outcome>;
  lockLandscape(): Promise<Outcome>;
}
