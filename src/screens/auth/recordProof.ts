import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { ContactType, RecordHolder } from '@/services/types/signIn';
import { type SignInState, signInState } from '@/store/signIn';
import type { Root } from '@/store/root';

export const contactOf = (type: ContactType, { patient }: RecordHolder = {}) =>
  type === 'phone' ? patient?.masked_mobile_no : patient?.masked_email;

/** Only a login stands there without an id: somebody with a forgotten PIN may also be linking a first record. */
export const isForNewPin = (root: Root<'signIn', SignInState>, { patient }: RecordHolder = {}): boolean =>
  signInState(root).forgetPin && patient?.id == null;

/** Whether this is the contact that the server shows only in part. */
export const isProven = (type: ContactType, value: string, holder?: RecordHolder): boolean => {
  const digest = contactOf(type, holder)?.md5;
  const text = type === 'phone' ? value : value.toLowerCase();
  return !!digest && bytesToHex(md5(utf8ToBytes(text))) === digest;
};
