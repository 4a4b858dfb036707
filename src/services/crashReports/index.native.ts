import type { CrashReports } from './types';

/** A build without the project's service files sends no reports; the app works all the same. */
const attempt = async (
  send: (reports: typeof import('@react-native-firebase/crashlytics')) => Promise<unknown>,
) => {
  try {
    await send(await import('@react-native-firebase/crashlytics'));
    return 'done' as const;
  } catch {
    return 'unavailable' as const;
  }
};

export const crashReports: CrashReports = {
  setUserId: (id) => attempt(({ getCrashlytics, setUserId }) => setUserId(getCrashlytics(), id)),
  setAttribute: (name, value) =>
    attempt(({ getCrashlytics, setAttribute }) => setAttribute(getCrashlytics(), name, value)),
};
