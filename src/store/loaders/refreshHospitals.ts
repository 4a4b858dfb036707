import { accountService } from '@/services/accountService';
import { withOwnRecords } from '@/services/ownPatients';
import type { HospitalAccount, Patient, User } from '@/services/types/core';
import type { AppDispatch, Loader } from '../types';
import { selectCurrentHospital, setCurrentHospital, setHospitalList } from '../userHospitals';
import { inOrder } from './inOrder';

/** The hospital of the person's default patient, else of the first one. */
export const chooseHospital = (
  accounts: HospitalAccount[],
  patients?: Patient[] | null,
): HospitalAccount | undefined => {
  const accountOf = (patient?: Patient) =>
    patient?.account?.key ? accounts.find(({ key }) => key === patient.account?.key) : undefined;
  return accountOf(patients?.find(({ is_default }) => is_default)) ?? accountOf(patients?.[0]);
};

const recordedAccounts = (patients?: Patient[] | null): HospitalAccount[] =>
  (patients ?? []).flatMap(({ account, id, hn, validated_at }) =>
    account?.key ? [{ ...account, patient: account.patient ?? { id, hn, validated_at } }] : [],
  );

/** The person's record names the hospitals too: their list may come late, or not at all. */
export const takeDefaultHospital =
  ({ patients }: Partial<User>) =>
  (dispatch: AppDispatch): void =>
    void dispatch(setCurrentHospital(chooseHospital(recordedAccounts(patients), patients) ?? ''));

const ask = inOrder();

/** Whatever hospital the person looks at stays, in its latest form. */
export const refreshHospitals =
  (user: Partial<User>): Loader =>
  async (dispatch, getState) => {
    const isNews = ask();
    const reply = await accountService.GET_ACCOUNT_WITH_PATIENT({ is_all_account: true });
    if (!reply.success || !isNews(true)) return;
    const hospitals = withOwnRecords(reply.data, user);
    dispatch(setHospitalList(hospitals));
    const current = selectCurrentHospital(getState());
    const latest = current && hospitals.find(({ key, patient }) => key === current.key && patient);
    dispatch(setCurrentHospital(latest || (chooseHospital(hospitals, user.patients) ?? '')));
  };
