import type { Language } from '@/constants/languages';
import { doOnce, isThere } from '@/services/doOnce';
import { myPatients, patientService } from '@/services/patientService';
import type { HospitalAccount, Patient, Profile } from '@/services/types/core';

/** Opens a record at a hospital that has none, and no second one. What the profile lacks is left out. */
export const createPatient = (
  profile: Profile | null | undefined,
  account_key: HospitalAccount['key'],
  preferred_language: Language,
) => {
  const { firstname, lastname, birth_date, gender, mobile_no, cid } = profile ?? {};
  const person = { firstname, lastname, birth_date, gender, mobile_no, cid };
  const known = Object.fromEntries(Object.entries(person).filter(([, value]) => !!value)) as typeof person;
  return doOnce<Patient>({
    of: ['record', account_key, known],
    send: () => patientService.ADD_MY_PATIENT({ ...known, preferred_language, account_key }),
    look: isThere(
      myPatients,
      (one) => one.account?.key === account_key && one.firstname === firstname && one.lastname === lastname,
    ),
  });
};
