import { accountService } from '@/services/accountService';
import type { HospitalAccount, Patient, User } from '@/services/types/core';
import type { Loader } from '../types';
import { selectCurrentHospital, setCurrentHospital, setHospitalList } from '../userHospitals';

/** The hospital of the person's default patient, else of the first one. */
export const chooseHospital = (accounts: HospitalAccount[], patients: Patient[] = []): HospitalAccount | undefined => {
  const accountOf = (patient?: Patient) =>
    patient?.account?.key ? accounts.find(({ key }) => key === patient.account?.key) : undefined;
  return accountOf(patients.find(({ is_default }) => is_default)) ?? accountOf(patients[0]);
};

/** The app that the person returns to knows the new record. If this fails, the next start loads it. */
export const refreshHospitals =
  ({ patients }: Partial<User>): Loader =>
  async (dispatch, getState) => {
    const reply = await accountService.GET_ACCOUNT_WITH_PATIENT({ is_all_account: true });
    if (!reply.success) return;
    const accounts = reply.data ?? [];
    dispatch(setHospitalList(accounts));
    if (!selectCurrentHospital(getState())) dispatch(setCurrentHospital(chooseHospital(accounts, patients) ?? ''));
  };
