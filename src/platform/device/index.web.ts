/*
 * Describes the browser as if it were a device. The application id and version come from the
 * page's meta tags, or else from the Expo config; the unique id is made on first request and then
 * kept in a cookie.
 */
import Constants from 'expo-constants';
import type { DeviceInfo } from './types';

export type { DeviceInfo } from './types';

const UNIQUE_ID = 'vitaro-browser-id';

/** The page may name another build variant than the one it was built as: the sandbox does. */
const named = (name: string): string | undefined =>
  document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`)?.content;

export const device: DeviceInfo = {
  platform: 'web',
  applicationId: () => named('application-id') ?? Constants.expoConfig?.android?.package ?? '',
  appVersion: () => named('application-version') ?? Constants.expoConfig?.version ?? '0.0.0',
  buildNumber: () => String(Constants.expoConfig?.android?.versionCode ?? 1),
  requestHeaders: {},
  async uniqueId() {
    const cookie = new RegExp(`${UNIQUE_ID}=([^;]+)`).exec(document.cookie)?.[1];
    if (cookie) return cookie;
    const id = crypto.randomUUID();
    // Lasts 31536000 seconds, or 365 days, from its making. Reading doesn't extend it, so a new id
    // follows after that.
    document.cookie = `${UNIQUE_ID}=${id}; max-age=31536000; path=/; samesite=strict`;
    return id;
  },
};
