/*
 * Describes the phone and the installed build from what the system reports, with fixed values
 * where it gives none.
 */
import * as Application from 'expo-application';
import { Platform } from 'react-native';
import type { DeviceInfo } from './types';

export type { DeviceInfo } from './types';

export const device: DeviceInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  applicationId: () => Application.applicationId ?? '',
  appVersion: () => Application.nativeApplicationVersion ?? '0.0.0',
  buildNumber: () => Application.nativeBuildVersion ?? '0',
  requestHeaders: { 'User-Agent': 'VitaroApp' },
  // An empty Android id becomes null, so that it can't pass for a real one.
  uniqueId: async () =>
    Platform.OS === 'ios' ? Application.getIosIdForVendorAsync() : Application.getAndroidId() || null,
};
