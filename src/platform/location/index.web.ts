/*
 * Wraps the browser's callbacks in a promise that resolves with an outcome; running out of time
 * counts as "unavailable", not "denied".
 */
import type { GetLocation } from './types';

export type { GetLocation, Located, Position } from './types';

/**
 * Accepts a position up to ten seconds old and gives up after fifteen.
 */
const OPTIONS = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

export const getLocation: GetLocation = () =>
  new Promise((resolve) => {
    if (!navigator.geolocation) return resolve({ outcome: 'unavailable' });
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ outcome: 'done', position: { latitude, longitude } }),
      ({ code, PERMISSION_DENIED }) => resolve({ outcome: code === PERMISSION_DENIED ? 'denied' : 'unavailable' }),
      OPTIONS,
    );
  });
