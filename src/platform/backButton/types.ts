export interface BackButton {
  /**
   * Tells the listener of every press of the system's back button until the returned function is called.
   * The newest listener is asked first; one that answers true keeps the press from all others.
   */
  listen(listener: () => boolean): () => void;
  /** Leaves the app. A browser page stays open. */
  leaveApp(): void;
}
