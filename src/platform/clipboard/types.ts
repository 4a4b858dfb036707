import type { Outcome } from '../outcome';

export interface Clipboard {
  /** Puts a text where the person can paste it from. It never rejects. */
  copy(text: string): Promise<Outcome>;
}
