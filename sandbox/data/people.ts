/*
 * Builds the sandbox's people and their hospital records anew on each call. people() passes short
 * drafts through person(), which fills in defaults and derives the uuid, the logins and the
 * consents; records() does the like for hospitals with a helper of its own. The two lists are tied
 * together by repeated values: the numbers in linked are record ids, and the identity of a record
 * repeats the cid of its person. Birth dates and mobile numbers stand in both lists as well, so
 * they have to be changed together.
 */
import type { Profile } from '@/services/types/core';
import { born, day } from '../time';
import type { ConsentKey, HospitalRecord, Login, Person } from '../world';

/** One number to remember: every person's PIN, and every one-time code. */
export const PIN = '123456';

/** The names that stand for the people in scenarios and in the control interface. */
export type PersonName =
  | 'adult'
  | 'longNames'
  | 'nineteen'
  | 'parent'
  | 'father'
  | 'caregiver'
  | 'justRegistered'
  | 'noHospital'
  | 'noPin'
  | 'suspended'
  | 'stranger';

/**
 * The short form of a person. Name and profile are required, and person() gives the rest a default
 * when it is left out. A default applies to undefined alone, so an empty string or false gets
 * through as a real choice.
 */
interface Draft {
  /**
   * Its first six characters end up in the uuid, so two names must already differ there. It is
   * also the account id for the Google and Apple logins.
   */
  name: PersonName;
  /**
   * Every draft has to give both names, whatever Profile itself demands.
   */
  profile: Profile & { firstname: string; lastname: string };
  /** Hospital records that this person has linked; the first is the default one. */
  linked?: number[];
  /**
   * Left out, it becomes PIN. An empty string is the way to have none: person() turns it into
   * undefined, as for noPin.
   */
  pin?: string;
  /**
   * Left out, it counts as true.
   */
  active?: boolean;
  /**
   * Read for email, Google and Apple. A mobile number needs no entry here, since person() adds
   * that login whenever the profile has one, and 'email' has no effect without an address in the
   * profile.
   */
  logins?: Login['provider'][];
  /** Who has never been asked has no answer; some agree to some codes alone. */
  answered?: Partial<Record<ConsentKey, boolean | string[]>>;
}

/**
 * The uuid ends in six characters of the name as hex: adult is padded to adult0 and gives
 * 6164756c7430. Profile values are spread after the defaults, so they win. The first linked id
 * becomes defaultPatient, which is undefined when nothing is linked. Consents start as yes to all
 * four and answered overrides them: true is stored as 'all', false as an empty list, a list as
 * itself, and an explicit undefined drops the key. So caregiver gets 'all' for term, an empty list
 * for marketing, and no entry for health or family.
 */
const person = ({ name, profile, linked = [], pin = PIN, active = true, logins = [], answered }: Draft): Person => ({
  uuid: `5a0d0000-0000-4000-8000-${Buffer.from(name.padEnd(6, '0').slice(0, 6)).toString('hex')}`,
  name,
  active,
  pin: pin || undefined,
  profile: {
    gender: 'male',
    preferred_language: 'th',
    is_setting_biometric: false,
    profile_picture_uri: null,
    ...profile,
  },
  patients: linked,
  defaultPatient: linked[0],
  keys: {},
  logins: [
    ...(profile.mobile_no ? [{ provider: 'mobile_no' as const, id: profile.mobile_no }] : []),
    ...(profile.email && logins.includes('email') ? [{ provider: 'email' as const, id: profile.email }] : []),
    ...(['google', 'apple'] as const)
      .filter((provider) => logins.includes(provider))
      .map((provider) => ({ provider, id: name })),
  ],
  consents: Object.fromEntries(
    Object.entries({ term: true, marketing: true, health: true, family: true, ...answered })
      .filter(([, given]) => given !== undefined)
      .map(([key, given]) => [
        key,
        { consented_at: `${day(-90)}T08:36:10.000000Z`, approved: given === true ? 'all' : given || [] },
      ]),
  ),
});

/**
 * A function and not a constant, so each call hands out new objects and a change to one set does
 * not reach the next. The drafts differ in what they leave out: adult gets four logins, in the
 * order mobile, email, Google, Apple, while parent has an email address too but does not list it
 * under logins and so gets the mobile login alone. noHospital has a passport and no mobile number,
 * which leaves only email.
 */
export const people = (): Person[] => [
  person({
    name: 'adult',
    profile: {
      firstname: 'ณัฐพร',
      lastname: 'ศรีสุวรรณ',
      gender: 'female',
      cid: '1100500123451',
      mobile_no: '0812345678',
      email: 'nattaporn@example.com',
      birth_date: born(42, '03-09'),
    },
    linked: [9001, 9002],
    logins: ['email', 'google', 'apple'],
  }),
  person({
    name: 'longNames',
    profile: {
      firstname: 'พิมพ์พิศาพรรณรายณ์',
      lastname: 'วงศ์สุวรรณกิจเจริญทรัพย์ไพศาล',
      gender: 'female',
      cid: '1100500123469',
      mobile_no: '0823456789',
      email: 'pimpisaphannarai.wongsuwankitcharoensapphaisan@example-company.co.th',
      birth_date: born(67, '11-30'),
    },
    linked: [9011, 9012],
  }),
  person({
    name: 'nineteen',
    profile: {
      firstname: 'ธนกฤต',
      lastname: 'ใจดี',
      cid: '1100500123477',
      mobile_no: '0834567890',
      email: 'thanakrit@example.com',
      birth_date: born(19, '06-02'),
    },
    linked: [9021],
    answered: { marketing: undefined },
  }),
  person({
    name: 'parent',
    profile: {
      firstname: 'กัญญา',
      lastname: 'พงษ์ประเสริฐ',
      gender: 'female',
      cid: '1100500123485',
      mobile_no: '0845678901',
      email: 'kanya@example.com',
      birth_date: born(36, '08-21'),
    },
    linked: [9031],
  }),
  person({
    name: 'father',
    profile: {
      firstname: 'ปกรณ์',
      lastname: 'พงษ์ประเสริฐ',
      cid: '1100500123532',
      mobile_no: '0801234567',
      email: 'pakorn@example.com',
      birth_date: born(38, '01-17'),
    },
    linked: [9033],
  }),
  person({
    name: 'caregiver',
    profile: {
      firstname: 'สุดารัตน์',
      lastname: 'แก้วมณี',
      gender: 'female',
      cid: '1100500123541',
      mobile_no: '0802345678',
      birth_date: born(44, '09-05'),
    },
    answered: { marketing: false, health: undefined, family: undefined },
  }),
  person({
    name: 'justRegistered',
    profile: {
      firstname: 'ชลธิชา',
      lastname: 'บัวงาม',
      gender: 'female',
      cid: '1100500123559',
      mobile_no: '0803456789',
      birth_date: born(27, '07-11'),
    },
    answered: { marketing: undefined, health: undefined, family: undefined },
  }),
  person({
    name: 'noHospital',
    profile: {
      firstname: 'James',
      lastname: 'Whitfield',
      passport: 'GB1234567',
      email: 'james.whitfield@example.com',
      birth_date: born(51, '12-04'),
      preferred_language: 'en',
    },
    logins: ['email'],
    answered: { health: undefined, family: undefined },
  }),
  person({
    name: 'noPin',
    profile: {
      firstname: 'วีระ',
      lastname: 'แซ่ลิ้ม',
      cid: '1100500123493',
      mobile_no: '0867890123',
      email: 'weera@example.com',
      birth_date: born(58, '04-17'),
    },
    linked: [9041],
    pin: '',
  }),
  person({
    name: 'suspended',
    active: false,
    profile: { firstname: 'สมปอง', lastname: 'ทองดี', mobile_no: '0878901234', birth_date: born(45) },
  }),
  person({
    name: 'stranger',
    profile: {
      firstname: 'อรทัย',
      lastname: 'บุญมา',
      gender: 'female',
      cid: '1100500123507',
      mobile_no: '0889012345',
      email: 'orathai@example.com',
      birth_date: born(33, '02-25'),
    },
    linked: [9051],
    logins: ['google', 'apple'],
    // Her lab results and her medicines.
    answered: { health: ['C31', 'C34'] },
  }),
];

/** What the hospitals hold about people, whether or not somebody has linked it in the app. */
export const records = (): HospitalRecord[] => {
  // Derives the hospital number from the other arguments: the hospital code without its first two
  // characters, then six digits made from the id. For 9001 at sv1 that is 9001 * 37 + 120000 =
  // 453037, so 1-453037. Both sv1 and bm1 begin with 1, and the different ids keep their numbers
  // apart. The linked flag only decides whether validated_at is set; it does not touch the linked
  // list of a person, so the two must be kept in step by hand.
  const record = (
    id: number,
    hospital: string,
    identity: string,
    names: [string, string, string, string],
    birth_date: string,
    mobile_no: string | undefined,
    email: string | undefined,
    linked = true,
  ): HospitalRecord => ({
    id,
    hospital,
    identity,
    hn: `${hospital.slice(2)}-${String(id * 37 + 120000).slice(-6)}`,
    firstname: names[0],
    lastname: names[1],
    firstname_en: names[2],
    lastname_en: names[3],
    birth_date,
    mobile_no,
    email,
    validated_at: linked ? `${day(-90)}T08:40:00.000000Z` : undefined,
  });
  // The order is Thai first name, Thai last name, then the same in English, as record() reads them
  // by position. The type is written out because TypeScript would otherwise infer string[], which
  // does not fit a parameter of exactly four strings.
  const nattaporn: [string, string, string, string] = ['ณัฐพร', 'ศรีสุวรรณ', 'Nattaporn', 'Srisuwan'];
  const pimpisa: [string, string, string, string] = [
    'พิมพ์พิศาพรรณรายณ์',
    'วงศ์สุวรรณกิจเจริญทรัพย์ไพศาล',
    'Pimpisaphannarai',
    'Wongsuwankitcharoensapphaisan',
  ];
  // The matching cid and mobile number come from NEWCOMER, which is declared further down. That
  // works because they are read only when records() is called; a call while this module is still
  // loading would throw a ReferenceError.
  const newcomer: [string, string, string, string] = ['มานะ', 'รักเรียน', 'Mana', 'Rakrian'];
  return [
    record(9001, 'sv1', '1100500123451', nattaporn, born(42, '03-09'), '0812345678', 'nattaporn@example.com'),
    record(9002, 'bm1', '1100500123451', nattaporn, born(42, '03-09'), '0812345678', 'nattaporn@example.com'),
    record(9003, 'sv2', '1100500123451', nattaporn, born(42, '03-09'), '0812345678', 'nattaporn@example.com', false),
    // This hospital never wrote a phone number down, so nobody can prove the record by a code.
    record(9004, 'bm2', '1100500123451', nattaporn, born(42, '03-09'), undefined, undefined, false),
    record(9011, 'bm3', '1100500123469', pimpisa, born(67, '11-30'), '0823456789', undefined),
    record(9012, 'sv3', '1100500123469', pimpisa, born(67, '11-30'), '0823456789', undefined),
    record(
      9021,
      'sv2',
      '1100500123477',
      ['ธนกฤต', 'ใจดี', 'Thanakrit', 'Jaidee'],
      born(19, '06-02'),
      '0834567890',
      undefined,
    ),
    record(
      9022,
      'bm1',
      '1100500123477',
      ['ธนกฤต', 'ใจดี', 'Thanakrit', 'Jaidee'],
      born(19, '06-02'),
      '0834567890',
      undefined,
      false,
    ),
    record(
      9031,
      'sv3',
      '1100500123485',
      ['กัญญา', 'พงษ์ประเสริฐ', 'Kanya', 'Phongprasert'],
      born(36, '08-21'),
      '0845678901',
      'kanya@example.com',
    ),
    record(
      9032,
      'sv3',
      '1100500999991',
      ['ภูผา', 'พงษ์ประเสริฐ', 'Phupha', 'Phongprasert'],
      born(6, '05-12'),
      '0845678901',
      'kanya@example.com',
    ),
    record(
      9041,
      'bm1',
      '1100500123493',
      ['วีระ', 'แซ่ลิ้ม', 'Weera', 'Saelim'],
      born(58, '04-17'),
      '0867890123',
      undefined,
    ),
    record(
      9051,
      'bm2',
      '1100500123507',
      ['อรทัย', 'บุญมา', 'Orathai', 'Boonma'],
      born(33, '02-25'),
      '0889012345',
      undefined,
    ),
    record(
      9033,
      'sv3',
      '1100500123532',
      ['ปกรณ์', 'พงษ์ประเสริฐ', 'Pakorn', 'Phongprasert'],
      born(38, '01-17'),
      '0801234567',
      'pakorn@example.com',
    ),
    record(9061, 'sv1', NEWCOMER.cid, newcomer, born(29, '10-08'), NEWCOMER.mobile_no, 'mana@example.com', false),
    record(9062, 'bm2', NEWCOMER.cid, newcomer, born(29, '10-08'), undefined, undefined, false),
  ];
};

/** Has been at two hospitals, but never in the app. */
export const NEWCOMER = { cid: '1100500123515', mobile_no: '0890123456' };

/** Accounts at Apple and Google that the app's account chooser offers. */
export const socialAccounts = [
  { account: 'adult', email: 'nattaporn@example.com', firstname: 'Nattaporn', lastname: 'Srisuwan' },
  { account: 'stranger', email: 'orathai@example.com', firstname: 'Orathai', lastname: 'Boonma' },
  { account: 'newcomer', email: 'mana@example.com', firstname: 'Mana', lastname: 'Rakrian' },
];
