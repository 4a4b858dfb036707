import type { Outcome } from '../outcome';

export interface PictureCache {
  /** Drops every picture that was loaded. Those that anybody may see come again when they are shown. It never rejects. */
  clear(): Promise<Outcome>;
}
