import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { settings } from './settings';

const ENTRY = 'device_code';

/** The code that this process knows, else the one that an earlier start has stored. */
export const knownDeviceCode = async (): Promise<string | undefined> => {
  settings.device_code ||= (await storage.getItem(ENTRY).catch(() => null)) ?? undefined;
  return settings.device_code;
};

/** The id by which the back ends tell this device from the person's others. */
export const getDeviceCode = async (): Promise<{ success: true; device_code: string } | { success: false }> => {
  const known = await knownDeviceCode();
  if (known) return { success: true, device_code: known };
  const found = await device.uniqueId().catch(() => null);
  if (!found) return { success: false };
  storage.setItem(ENTRY, found).catch(() => console.warn('The device code was not stored.'));
  settings.device_code = found;
  return { success: true, device_code: found };
};
