import { storage } from '@/platform/storage';
import { knownDeviceCode } from './getDeviceCode';
import { serverNow } from './serverTime';

/** The server knows the person under this id on this device. */
export const knownUser = () => storage.getItem('user_uuid');

/** What a signature stands for: who, on which device and when. The server spells it this way. */
export const nounceOf = (user: string, deviceCode: string): string =>
  [user, deviceCode, Math.round(serverNow() / 1000)].join('|');

const OUTDATED_S = 60;

/**
 * Signed too long ago, or by a clock that the server has set right only since: the question for the finger may stay open
 * for minutes. That the server refuses it says nothing about the owner.
 */
export const isOutdated = (nounce = ''): boolean =>
  Math.abs(serverNow() / 1000 - Number(nounce.split('|').at(-1))) > OUTDATED_S;

export const currentNounce = async (): Promise<string | null> => {
  const [user, deviceCode] = await Promise.all([knownUser(), knownDeviceCode()]);
  return user && deviceCode ? nounceOf(user, deviceCode) : null;
};
