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

/** A hospital may write a number with the code of its country or without, with a plus or without. */
const spellingsOf = (phone: string): string[] => {
  const whole = phone.replace(/^(\+|00)/, '').replace(/^0/, '66');
  return [phone, whole, `+${whole}`, `00${whole}`];
};

/** The contact that the server shows only in part, as it is written there. Nothing if the person has entered another. */
export const provenContact = (type: ContactType, value: string, holder?: RecordHolder): string | undefined => {
  const digest = contactOf(type, holder)?.md5;
  if (!digest) return undefined;
  const isIt = (text: string) => bytesToHex(md5(utf8ToBytes(text))) === digest;
  if (type === 'phone') return spellingsOf(value).find(isIt);
  return isIt(value.toLowerCase()) ? value : undefined;
};
