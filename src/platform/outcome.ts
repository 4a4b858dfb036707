/** What became of something that the device was asked to do. */
export type Outcome = 'done' | 'denied' | 'cancelled' | 'unavailable';
