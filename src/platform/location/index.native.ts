/*
 * Asks for permission, then takes a position the device already knows if it is at most ten seconds
 * old, and otherwise waits up to fifteen seconds for a fresh one. A refusal gives "denied"; a
 * timeout or an error gives "unavailable".
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { GetLocation } from './types';

export type { GetLocation, Located, Position } from './types';

const OLDEST_MS = 10_000;
const LONGEST_MS = 15_000;

/** A device that finds no satellite looks for ever. */
const inTime = <Value>(found: Promise<Value>): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), LONGEST_MS);
  });
  // The race ends the waiting, not the device's search. Clearing the timer keeps it from running
  // on after a position was found.
  return Promise.race([found, end]).finally(() => clearTimeout(timer));
};

export const getLocation: GetLocation = async () => {
  try {
    if (!(await requestForegroundPermissionsAsync()).granted) return { outcome: 'denied' };
    // The slower search starts only when the first call gives null.
    const { coords } =
      (await getLastKnownPositionAsync({ maxAge: OLDEST_MS })) ??
      (await inTime(getCurrentPositionAsync({ accuracy: Accuracy.High })));
    return { outcome: 'done', position: { latitude: coords.latitude, longitude: coords.longitude } };
  } catch (error) {
    console.warn('The device tells no position:', error instanceof Error ? error.message : error);
    return { outcome: 'unavailable' };
  }
};
