import type { Outcome } from '../outcome';

export interface Orientation {
  lockPortrait(): Promise<Outcome>;
}
