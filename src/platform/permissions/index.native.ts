import { Camera } from 'expo-camera';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid, Platform } from 'react-native';
import type { Permission, PermissionAnswer, Permissions } from './types';

export type { Permission, PermissionAnswer, Permissions } from './types';

type Ask = () => Promise<{ granted: boolean }>;

const CHECKS: Record<Permission, Ask> = {
  camera: () => Camera.getCameraPermissionsAsync(),
  microphone: () => Camera.getMicrophonePermissionsAsync(),
  notifications: () => Notifications.getPermissionsAsync(),
};

const REQUESTS: Record<Permission, Ask> = {
  camera: () => Camera.requestCameraPermissionsAsync(),
  microphone: () => Camera.requestMicrophonePermissionsAsync(),
  notifications: () => Notifications.requestPermissionsAsync(),
};

const answer = async (ask: Ask): Promise<PermissionAnswer> => {
  try {
    return (await ask()).granted ? 'granted' : 'denied';
  } catch {
    return 'unavailable';
  }
};

export const permissions: Permissions = {
  check: (permission) => answer(CHECKS[permission]),
  request: (permission) => answer(REQUESTS[permission]),
  requestRecording: async () => {
    if (Platform.OS === 'android') {
      const { CAMERA, RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;
      const answers = await PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO]);
      return answers[CAMERA] === 'granted' && answers[RECORD_AUDIO] === 'granted';
    }
    const camera = await answer(REQUESTS.camera);
    return (await answer(REQUESTS.microphone)) === 'granted' && camera === 'granted';
  },
};
