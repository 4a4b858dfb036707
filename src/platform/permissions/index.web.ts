import type { Permission, PermissionAnswer, Permissions } from './types';

export type { Permission, PermissionAnswer, Permissions } from './types';

type Recorder = Exclude<Permission, 'notifications'>;

const check = async (name: Recorder): Promise<PermissionAnswer> => {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return state === 'granted' ? 'granted' : 'denied';
  } catch {
    return 'unavailable';
  }
};

/** A browser asks only when a page starts to record. */
const request = async (name: Recorder): Promise<PermissionAnswer> => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ [name === 'camera' ? 'video' : 'audio']: true });
    stream.getTracks().forEach((track) => track.stop());
    return 'granted';
  } catch (refusal) {
    return (refusal as Error).name === 'NotAllowedError' ? 'denied' : 'unavailable';
  }
};

/** Notifications show inside the page, which needs nobody's leave. */
export const permissions: Permissions = {
  check: async (permission) => (permission === 'notifications' ? 'granted' : check(permission)),
  request: async (permission) => (permission === 'notifications' ? 'granted' : request(permission)),
  requestRecording: async () => {
    const camera = await request('camera');
    return (await request('microphone')) === 'granted' && camera === 'granted';
  },
};
