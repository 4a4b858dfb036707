import type { TextInputProps } from 'react-native';
import { CID_LENGTH, regexLandline } from '@/utils/patterns';
import { digitsOf, lettersAndDigitsOf, phoneOf } from './mask';

interface Kind extends Pick<
  TextInputProps,
  'keyboardType' | 'returnKeyType' | 'autoComplete' | 'autoCapitalize' | 'autoCorrect'
> {
  /** What the field keeps of a typed, pasted or filled-in text. It drops signs, never a digit. */
  read: (text: string) => string;
  /** Told as soon as no further typing can help. */
  problem?: (text: string) => string | false;
}

const NUMBER = { read: digitsOf, keyboardType: 'number-pad', returnKeyType: 'done' } as const;

/** The keyboard of phones alone has a plus. */
const PHONE = {
  read: phoneOf,
  keyboardType: 'phone-pad',
  returnKeyType: 'done',
  autoComplete: 'tel-national',
} as const;

const BEGUN_PHONE = /^(0\d{0,9}|66?|66\d{1,9}|\+6{0,2}0?)?$/;
const BEGUN_PHONE_TO_CALL = /^(0[1-9]?\d{0,8}|00\d{0,15}|\+?([1-9]\d{0,14})?)$/;

/** What a field takes, and the keyboard for it. */
export const KINDS = {
  /** One that gets a code. */
  phone: {
    ...PHONE,
    problem: (text) => (regexLandline.test(text) ? 'app.noLandline' : !BEGUN_PHONE.test(text) && 'app.thaiPhone'),
  },
  phoneToCall: { ...PHONE, problem: (text) => !BEGUN_PHONE_TO_CALL.test(text) && 'app.phoneToCall' },
  citizenId: { ...NUMBER, problem: (text) => text.length > CID_LENGTH && 'login.plsEnterCid' },
  number: NUMBER,
  passport: { read: lettersAndDigitsOf, autoCapitalize: 'characters', autoCorrect: false },
  email: {
    // Keyboards put a blank after an address that they suggest.
    read: (text) => text.trim(),
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
  },
} satisfies Record<string, Kind>;

export const kindOf = (name?: keyof typeof KINDS): Kind | undefined => name && KINDS[name];
