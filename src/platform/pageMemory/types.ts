import type { Outcome } from '../outcome';

export interface PageMemory {
  /** Drops the cookies of the app's requests, and the cookies and storage of the web pages it shows. It never rejects. */
  clear(): Promise<Outcome>;
}
