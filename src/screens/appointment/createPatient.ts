import type { Language } from '@/constants/languages';
import { doOnce, isThere } from '@/services/doOnce';
import { myPatients, patientService } from '@/services/patientService';
import type { ApiResult, HospitalAccount, Patient, Profile } from '@/services/types/core';
import { getUserMe } from '@/store/loaders/getUserMe';
import { refreshHospitals } from '@/store/loaders/refreshHospitals';
import type { Loader } from '@/store/types';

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

const learnRecords = (): Loader => async (dispatch) => {
  const me = await dispatch(getUserMe());
  if (me.success) await dispatch(refreshHospitals(me.data));
};

/** The user's own: from then on the home screen shows its hospital, and packages are sold there. */
export const openOwnRecord =
  (...person: Parameters<typeof createPatient>): Loader<ApiResult<Patient>> =>
  async (dispatch) => {
    const reply = await createPatient(...person);
    // The booking does not wait for it.
    if (reply.success) void dispatch(learnRecords());
    return reply;
  };
