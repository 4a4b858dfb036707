import { getAnalytics, logEvent, setUserId, setUserProperties } from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export type { Analytics } from './types';

/** A build without the project's service files has no analytics; the app works all the same. */
const attempt = async (send: () => Promise<unknown>) => {
  try {
    await send();
    return 'done' as const;
  } catch {
    return 'unavailable' as const;
  }
};

export const analytics: Analytics = {
  logScreenView: (screen) => attempt(async () => logEvent(getAnalytics(), 'screen_view', screen)),
  logEvent: (name, values) => attempt(async () => logEvent(getAnalytics(), name, values)),
  setUserId: (id) => attempt(async () => setUserId(getAnalytics(), id)),
  setUserProperty: (name, value) => attempt(async () => setUserProperties(getAnalytics(), { [name]: value })),
};
