import type { Language } from '@/constants/languages';
import { patientService } from '@/services/patientService';
import type { HospitalAccount, Profile } from '@/services/types/core';

/** Opens a record for the user at a hospital that has none. What the profile lacks is left out. */
export const createPatient = (
  profile: Profile | null | undefined,
  account_key: HospitalAccount['key'],
  preferred_language: Language,
) => {
  const { firstname, lastname, birth_date, gender, mobile_no, cid } = profile ?? {};
  const person = { firstname, lastname, birth_date, gender, mobile_no, cid };
  const known = Object.fromEntries(Object.entries(person).filter(([, value]) => !!value)) as typeof person;
  return patientService.ADD_MY_PATIENT({ ...known, preferred_language, account_key });
};
