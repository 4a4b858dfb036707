import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { RecordHolder } from '@/services/types/signIn';
import { regexLandline } from '@/utils/patterns';

/**
 * A record is proven by a code to the phone number that the hospital holds. Some hospitals hold none, or the landline
 * that the person has given them.
 */
export const isProvable = ({ patient }: RecordHolder = {}, phone?: string | null): boolean => {
  const digest = patient?.masked_mobile_no?.md5;
  if (!digest) return false;
  return !phone || !regexLandline.test(phone) || bytesToHex(md5(utf8ToBytes(phone))) !== digest;
};
