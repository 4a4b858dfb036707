import type { Language } from '@/constants/languages';
import { doOnce, isThere } from '@/services/doOnce';
import { myPatients, patientService } from '@/services/patientService';
import type { ApiResult, HospitalAccount, Patient, Profile } from '@/services/types/core';
import { learnRecords } from '@/store/loaders/followChoice';
import type { Loader } from '@/store/types';
import { setUser, userState } from '@/store/user';
import { allHospital, selectCurrentHospital, setCurrentHospital, setHospitalList } from '@/store/userHospitals';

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

/** What the hospital has just answered is known, whatever becomes of the questions that follow. */
const takeRecord =
  (key: HospitalAccount['key'], patient: Patient): Loader =>
  async (dispatch, getState) => {
    const { user } = userState(getState());
    const hospitals = allHospital(getState()).map((one) => (one.key === key ? { ...one, patient } : one));
    const account = hospitals.find((one) => one.key === key);
    const known = user.patients?.filter(({ id }) => id !== patient.id) ?? [];
    dispatch(setUser({ ...user, patients: [...known, { ...patient, account }] }));
    dispatch(setHospitalList(hospitals));
    if (account && !selectCurrentHospital(getState())) dispatch(setCurrentHospital(account));
  };

/** The user's own: from then on the home screen shows its hospital, and packages are sold there. */
export const openOwnRecord =
  (...[profile, account_key, language]: Parameters<typeof createPatient>): Loader<ApiResult<Patient>> =>
  async (dispatch) => {
    const reply = await createPatient(profile, account_key, language);
    if (!reply.success) return reply;
    await dispatch(takeRecord(account_key, reply.data));
    // The booking does not wait for it.
    void dispatch(learnRecords());
    return reply;
  };
