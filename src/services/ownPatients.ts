import { hospitalNow, readDate } from '@/utils/date';
import type { HospitalAccount, Id, Patient, Profile, User } from './types/core';

/** Hospitals count a month's days in their own way. */
const FEW_DAYS = 3;
/** Of whom they know only the year they write the first of January. */
const YEAR = 366;

const lettersOf = (name?: string | null): string =>
  (name ?? '')
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f\s.-]/g, '');

/** One may have a title or a second name beside it, or be missing. */
const isAlike = (name?: string | null, other?: string | null): boolean => {
  const [one, two] = [lettersOf(name), lettersOf(other)];
  return one.includes(two) || two.includes(one);
};

const isThai = (name: string): boolean => /[\u0e00-\u0e7f]/.test(name);

/**
 * A booking for a friend opens a hospital record under the user's account, with the friend's name and birth date. The
 * user's own may be spelt differently there or lack anything: it counts as a friend's only if no code speaks for the
 * user and both the name and the age speak against. Names in different letters say nothing, and one within the other
 * little: a father may be called "Nat" and his daughter "Nattaporn".
 */
export const isSomebodyElses = (patient: Patient, profile?: Profile | null): boolean => {
  const { age, firstname, lastname, validated_at } = patient;
  if (validated_at || !firstname || !profile?.firstname) return false;
  if (lettersOf(firstname) === lettersOf(profile.firstname) && isAlike(lastname, profile.lastname)) return false;
  const year = patient.patient_age_year ?? age?.year ?? 0;
  const month = patient.patient_age_month ?? age?.month;
  const day = patient.patient_age_day ?? age?.day ?? 0;
  if (!year && !month && !day) return false;
  const isOtherName = isThai(firstname) === isThai(profile.firstname) && !isAlike(firstname, profile.firstname);
  const birthday = readDate(profile.birth_date);
  if (!birthday) return isOtherName && !isAlike(lastname, profile.lastname);
  const asOld = birthday.add(year * 12 + (month ?? 0), 'month').add(day, 'day');
  return Math.abs(asOld.diff(hospitalNow(), 'day')) > (isOtherName && month !== undefined ? FEW_DAYS : YEAR);
};

/** Nobody has two at one hospital: beside the one that a code has proven, a twin's stands out by the name. */
const isBesideOwn = ({ account, firstname, validated_at }: Patient, { patients, profile }: Partial<User>): boolean => {
  if (validated_at || !firstname || !account?.key) return false;
  const proven = patients?.filter((one) => !!one.validated_at && one.account?.key === account.key) ?? [];
  const names = [profile, ...proven].map((one) => one?.firstname ?? '');
  return (
    proven.length > 0 &&
    names.some((name) => isThai(name) === isThai(firstname)) &&
    !names.some((name) => isAlike(name, firstname))
  );
};

/** That a code has proven the record may stand in the hospital's account alone. */
const withProof = (patient: Patient): Patient => {
  const known = patient.account?.patient;
  const isProof = !patient.validated_at && !!known?.validated_at && `${known.id}` === `${patient.id}`;
  return isProof ? { ...patient, validated_at: known.validated_at } : patient;
};

/** Puts the records of others aside: nobody's results, bills or next booking begin with them. */
export const withOwnPatients = (record: User): User => {
  const user = { ...record, patients: record.patients?.map(withProof) };
  const { patients, profile } = user;
  const others = patients?.filter((patient) => isSomebodyElses(patient, profile) || isBesideOwn(patient, user));
  return others?.length ? { ...user, patients: patients?.filter((one) => !others.includes(one)), others } : user;
};

export const allPatients = ({ patients, others }: Partial<User>): Patient[] => [...(patients ?? []), ...(others ?? [])];

/** The record, where it belongs to somebody for whom the user has booked. */
export const otherById = ({ others }: Partial<User>, patientId?: Id): Patient | undefined =>
  others?.find(({ id }) => `${id}` === `${patientId}`);

export const isOfOthers = (user: Partial<User>, patientId?: Id): boolean => !!otherById(user, patientId);

/** By the number that the hospital's cards name. */
export const otherByNumber = (
  { others }: Partial<User>,
  account?: Pick<HospitalAccount, 'key'> | null,
  hn?: string | null,
): Patient | undefined => others?.find((patient) => !!hn && patient.hn === hn && patient.account?.key === account?.key);

/** The hospitals, each with the user's own record or none. */
export const withOwnRecords = (accounts: HospitalAccount[], user: Partial<User>): HospitalAccount[] => {
  const isTheirs = ({ patient }: HospitalAccount) => isOfOthers(user, patient?.id);
  return accounts.flatMap((account, place) => {
    if (!isTheirs(account)) return [account];
    const isElsewhere = accounts.some(
      (other, at) => other.key === account.key && at !== place && (at < place || !isTheirs(other)),
    );
    return isElsewhere ? [] : [{ ...account, patient: undefined }];
  });
};
