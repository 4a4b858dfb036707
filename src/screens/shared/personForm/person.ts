import { CID_LENGTH, regexEmail, regexPhoneToCall } from '@/utils/patterns';

export type IdKind = 'cid' | 'passport';
export const GENDERS = ['male', 'female'] as const;
export type Gender = (typeof GENDERS)[number];

/** What a person enters about himself or herself. */
export interface Person {
  idKind: IdKind;
  id: string;
  phone: string;
  gender?: Gender;
  /** "YYYY-MM-DD", as the server writes it. */
  birthDate: string;
  firstname: string;
  lastname: string;
  email: string;
}

export type Field = Exclude<keyof Person, 'idKind'>;

const SHORTEST_PASSPORT = 6;

/** What still stands in the way of a field, in words. */
const PROBLEMS: Record<Field, (person: Person) => string | false> = {
  id: ({ idKind, id }) =>
    idKind === 'cid'
      ? id.length !== CID_LENGTH && 'login.errors.cid'
      : id.length < SHORTEST_PASSPORT && 'login.errors.passport',
  // A visitor from abroad may have no number. He or she is then reached by e-mail.
  phone: ({ phone, idKind, email }) =>
    phone
      ? !regexPhoneToCall.test(phone) && 'app.phoneToCall'
      : !(idKind === 'passport' && regexEmail.test(email)) && 'login.errors.phone',
  gender: ({ gender }) => !gender && 'login.errors.gender',
  birthDate: ({ birthDate }) => !birthDate && 'login.errors.birthDate',
  firstname: ({ firstname }) => !firstname && 'login.plsEnterName',
  lastname: ({ lastname }) => !lastname && 'login.plsEnterLastName',
  // Nobody needs one to go on, but the server may refuse one that can't be.
  email: ({ email }) => !!email && !regexEmail.test(email) && 'myhealth.myImage.form.errorEmail',
};

export const problemOf = (person: Person, field: Field): string | false => PROBLEMS[field](person);
