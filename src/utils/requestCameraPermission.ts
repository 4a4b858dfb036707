import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';

/** Whether the camera may be used. If not, the person finds the switch in the system settings, which open. */
export const requestCameraPermission = async (): Promise<boolean> => {
  if ((await permissions.check('camera')) === 'granted') return true;
  if ((await permissions.request('camera')) === 'granted') return true;
  await links.openSettings();
  return false;
};
