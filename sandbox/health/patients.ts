/*
 * Manages the link between a signed-in person and hospital records. A person holds record ids in
 * patients and one of them as defaultPatient, while the records themselves live in the world. The
 * routes list linked accounts, link an existing record by a one-time code, register a new one and
 * choose the default. ownRecord is the check that other routes use before they touch a patient
 * named in a path.
 */
import { createHash } from 'node:crypto';
import type { HospitalAccount, Patient } from '@/services/types/core';
import { hospitalOf, hospitals } from '../data/hospitals';
import { found, ok, Refusal, type Routes } from '../routes';
import { ageOf } from '../time';
import { spendCode, type HospitalRecord, type Person, type World } from '../world';

const recordOf = (world: World, id: number): HospitalRecord => found(world.records.find((one) => one.id === id));

const linked = (world: World, person: Person): HospitalRecord[] => person.patients.map((id) => recordOf(world, id));

/**
 * The same record can look different to two people, because is_default depends on who asks. The
 * type turns to 'adult' on the 15th birthday: 14 years and 11 months is still 'child'.
 */
export const patientOf = (record: HospitalRecord, person: Person): Patient => {
  const age = ageOf(record.birth_date);
  return {
    id: record.id,
    is_default: record.id === person.defaultPatient,
    account: hospitalOf(record.hospital),
    patient_type: age.year >= 15 ? 'adult' : 'child',
    hn: record.hn,
    firstname: record.firstname,
    lastname: record.lastname,
    age,
    patient_age_year: age.year,
    patient_age_month: age.month,
    patient_age_day: age.day,
    validated_at: record.validated_at,
    validated_by: record.validated_at ? 'otp' : null,
  };
};

export const patientsOf = (world: World, person: Person): Patient[] =>
  linked(world, person).map((record) => patientOf(record, person));

/** The record that a path names, if this person may see it. */
export const ownRecord = (world: World, person: Person, id: string): HospitalRecord => {
  // Only linked records are searched, so a record that exists but is not linked gets the same 404
  // as an unknown id.
  const record = linked(world, person).find((one) => String(one.id) === id);
  if (!record) throw new Refusal(404, 'PATIENT_NOT_FOUND');
  return record;
};

const digest = (text: string): string => createHash('md5').update(text, 'utf8').digest('hex');

/**
 * Shows the first two and last three digits: 0801112222 becomes 08x-xxx-x222. The digest is taken
 * from the number exactly as stored, so another way of writing it gives another md5.
 */
export const maskedMobile = (number?: string) =>
  number ? { masked: `${number.slice(0, 2)}x-xxx-x${number.slice(-3)}`, md5: digest(number) } : null;

export const maskedEmail = (email?: string) => {
  if (!email) return null;
  const [name, host] = email.split('@');
  // At least three stars are shown, so a name of two letters gets three and one of seven gets
  // five. The digest ignores case, but the masked text keeps it.
  return {
    masked: `${name.slice(0, 2)}${'*'.repeat(Math.max(name.length - 2, 3))}@${host}`,
    md5: digest(email.toLowerCase()),
  };
};

const accountOf = (record: HospitalRecord, withContact: boolean) => ({
  ...hospitalOf(record.hospital),
  patient: {
    id: record.id,
    hn: record.hn,
    validated_at: record.validated_at ?? null,
    has_etax: hospitalOf(record.hospital).group === 'bm',
    ...(withContact && {
      masked_mobile_no: maskedMobile(record.mobile_no),
      masked_email: maskedEmail(record.email),
    }),
  },
});

/** Hospital records that carry this person's identity but that he or she has not linked yet. */
const recommended = (world: World, { profile, patients }: Person): HospitalRecord[] => {
  const identity = profile?.cid || profile?.passport;
  // Records registered without a cid have no identity either. Without this return, a person with
  // no identity would match them.
  if (!identity) return [];
  return world.records.filter((record) => record.identity === identity && !patients.includes(record.id));
};

export const patients: Routes = {
  'GET /user-api/users/me/accounts': ({ world, person, query }) => {
    const withContact = query.with_mobile_no === 'true';
    // recommended leaves out linked records, so no record appears twice.
    const records = [...linked(world, person), ...(query.with_recommend === 'true' ? recommended(world, person) : [])];
    const accounts: HospitalAccount[] = records.map((record) => accountOf(record, withContact));
    if (query.is_all_account === 'true') {
      // Adds the hospitals where the person has no account in the list yet. These entries carry no
      // patient.
      accounts.push(...hospitals.filter(({ key }) => !accounts.some((one) => one.key === key)));
    }
    return ok(accounts);
  },

  'POST /user-api/users/me/patients': ({ world, person, body }) => {
    // A ref_no means that a code was sent for an existing record; without one, the rest of the
    // route registers a new record.
    if (body.ref_no !== undefined) {
      const code = spendCode(world, body.ref_no, body.password);
      if (code.patient_id === undefined) throw new Refusal(400, 'OTP_INVALID');
      const record = recordOf(world, Number(code.patient_id));
      record.validated_at = new Date().toISOString();
      // Validating a linked record again renews validated_at without adding its id twice.
      if (!person.patients.includes(record.id)) person.patients.push(record.id);
      // The first record that a person links becomes the default, and later ones leave it alone.
      person.defaultPatient ??= record.id;
      return ok<Patient>(patientOf(record, person));
    }
    const hospital = hospitals.find(({ key }) => key === body.account_key);
    if (!hospital || !body.firstname || !body.lastname) throw new Refusal(400, 'BAD_REQUEST');
    // The id is one above the highest in the world: after 9033 comes 9034. With no validated_at,
    // the record reads as not validated, and hn stays empty.
    const record: HospitalRecord = {
      id: Math.max(...world.records.map(({ id }) => id)) + 1,
      hospital: hospital.key,
      identity: body.cid,
      hn: '',
      firstname: body.firstname,
      lastname: body.lastname,
      firstname_en: body.firstname,
      lastname_en: body.lastname,
      birth_date: body.birth_date,
      mobile_no: body.mobile_no,
    };
    world.records.push(record);
    person.patients.push(record.id);
    person.defaultPatient ??= record.id;
    return ok<Patient>(patientOf(record, person));
  },

  'PATCH /user-api/users/me/patients/{patientId}': ({ world, person, params, body }) => {
    const record = ownRecord(world, person, params.patientId);
    // One field holds the default, so setting it takes the mark from the former record. Sending
    // false changes nothing.
    if (body.is_default) person.defaultPatient = record.id;
    return ok<Patient>(patientOf(record, person));
  },
};
