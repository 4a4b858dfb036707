import { getAnalytics, logEvent, setUserId, setUserProperties } from '@react-native-firebase/analytics';
import { attempt } from '../attempt';
import type { Analytics } from './types';

export type { Analytics } from './types';

export const analytics: Analytics = {
  logScreenView: (screen) => attempt(async () => logEvent(getAnalytics(), 'screen_view', screen)),
  logEvent: (name, values) => attempt(async () => logEvent(getAnalytics(), name, values)),
  setUserId: (id) => attempt(async () => setUserId(getAnalytics(), id)),
  setUserProperty: (name, value) => attempt(async () => setUserProperties(getAnalytics(), { [name]: value })),
};
