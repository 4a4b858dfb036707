import { hospitalNow, readDate } from '@/utils/date';
import type { HospitalAccount, Id, Patient, Profile, User } from './types/core';

/** Hospitals count a month's days in their own way. */
const FEW_DAYS = 3;

const isSame = (one?: string | null, other?: string | null): boolean =>
  !one || one.trim().toLowerCase() === other?.trim().toLowerCase();

const isBornWith = ({ age, ...patient }: Patient, birthDate: Profile['birth_date']): boolean => {
  const year = patient.patient_age_year ?? age?.year;
  const birthday = readDate(birthDate);
  if (typeof year !== 'number' || !birthday) return false;
  const months = year * 12 + (patient.patient_age_month ?? age?.month ?? 0);
  const days = patient.patient_age_day ?? age?.day ?? 0;
  return Math.abs(birthday.add(months, 'month').add(days, 'day').diff(hospitalNow(), 'day')) <= FEW_DAYS;
};

/**
 * A booking for a friend opens a hospital record under the user's account, in the friend's name. The user's own may be
 * spelt differently there: it counts as a friend's only if neither a code, the name nor the age speaks for the user.
 */
export const isSomebodyElses = (patient: Patient, profile?: Profile | null): boolean => {
  const { validated_at, firstname, lastname } = patient;
  if (validated_at || !profile?.firstname || !(firstname || lastname)) return false;
  const hasTheName = isSame(firstname, profile.firstname) && isSame(lastname, profile.lastname);
  return !hasTheName && !isBornWith(patient, profile.birth_date);
};

/** Puts the records of others aside: nobody's results, bills or next booking begin with them. */
export const withOwnPatients = <Of extends Partial<User>>(user: Of): Of => {
  const { patients, profile } = user;
  const others = patients?.filter((patient) => isSomebodyElses(patient, profile));
  return others?.length ? { ...user, patients: patients?.filter((one) => !others.includes(one)), others } : user;
};

export const allPatients = ({ patients, others }: Partial<User>): Patient[] => [...(patients ?? []), ...(others ?? [])];

/** Whether the record belongs to somebody for whom the user has booked. */
export const isOfOthers = ({ others }: Partial<User>, patientId?: Id): boolean =>
  !!others?.some(({ id }) => `${id}` === `${patientId}`);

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
