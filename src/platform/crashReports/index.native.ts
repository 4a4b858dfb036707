/*
 * Passes reports on to Crashlytics. getCrashlytics is called inside each callback, so that an
 * error it throws also ends as 'unavailable' instead of reaching the caller.
 */
import { getCrashlytics, recordError, setAttribute, setUserId } from '@react-native-firebase/crashlytics';
import { attempt } from '../attempt';
import type { CrashReports } from './types';

export type { CrashReports } from './types';

export const crashReports: CrashReports = {
  setUserId: (id) => attempt(async () => setUserId(getCrashlytics(), id)),
  setAttribute: (name, value) => attempt(async () => setAttribute(getCrashlytics(), name, value)),
  recordError: (error) => attempt(async () => recordError(getCrashlytics(), error)),
};
