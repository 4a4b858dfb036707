export interface Position {
  /** In decimal degrees. */
  latitude: number;
  longitude: number;
}

export type Located = { outcome: 'done'; position: Position } | { outcome: 'denied' | 'unavailable' };

/**
 * Where the device is now, after asking the person if need be. A position may be ten seconds old. It never rejects;
 * "unavailable" when none is found within fifteen seconds.
 */
export type GetLocation = () => Promise<Located>;
