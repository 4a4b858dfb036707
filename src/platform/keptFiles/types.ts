import type { Outcome } from '../outcome';

export interface KeptFiles {
  /** Takes away what the app has kept for itself: photos that were taken, reports that were opened. It never rejects. */
  clear(): Promise<Outcome>;
}
