import { chooseHospital } from '@/screens/preHome/usePreHome';
import { accountService } from '@/services/accountService';
import type { User } from '@/services/types/core';
import type { Loader } from '@/store/types';
import { selectCurrentHospital, setCurrentHospital, setHospitalList } from '@/store/userHospitals';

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
