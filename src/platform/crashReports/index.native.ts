import { getCrashlytics, setAttribute, setUserId } from '@react-native-firebase/crashlytics';
import type { CrashReports } from './types';

export type { CrashReports } from './types';

/** A build without the project's service files sends no reports; the app works all the same. */
const attempt = async (send: () => Promise<unknown>) => {
  try {
    await send();
    return 'done' as const;
  } catch {
    return 'unavailable' as const;
  }
};

export const crashReports: CrashReports = {
  setUserId: (id) => attempt(async () => setUserId(getCrashlytics(), id)),
  setAttribute: (name, value) => attempt(async () => setAttribute(getCrashlytics(), name, value)),
};
