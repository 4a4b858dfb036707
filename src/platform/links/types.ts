import type { Outcome } from '../outcome';

export interface Links {
  /** The deep link that launched the app. */
  initial(): Promise<string | null>;
  /** Tells the listener of every link that reaches the running app, until the returned function is called. */
  listen(listener: (address: string) => void): () => void;
  /** Hands an address to whatever the device opens it with. */
  open(address: string): Promise<Outcome>;
  /** Opens the dialler with the number in it; the person starts the call. */
  dial(number: string): Promise<Outcome>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<Outcome>;
}
