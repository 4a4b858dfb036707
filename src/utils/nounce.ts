import { storage } from '@/platform/storage';
import { knownDeviceCode } from './getDeviceCode';
import { serverNow } from './serverTime';

/** The server knows the person under this id on this device. */
export const knownUser = () => storage.getItem('user_uuid');

/** What a signature stands for: who, on which device and when. The server spells it this way. */
export const nounceOf = (user: string, deviceCode: string): string =>
  [user, deviceCode, Math.round(serverNow() / 1000)].join('|');

export const currentNounce = async (): Promise<string | null> => {
  const [user, deviceCode] = await Promise.all([knownUser(), knownDeviceCode()]);
  return user && deviceCode ? nounceOf(user, deviceCode) : null;
};
