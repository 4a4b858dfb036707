import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useBooking } from '@/screens/shared/appointments/booking';
import { accountService } from '@/services/accountService';
import type { HospitalAccount } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { resetImageStep } from '@/store/myImage';
import { useAppNavigation } from '@/utils/navigation';
import { type CopySteps, useImageSteps } from '../imageSteps';

const { IMAGING } = ROUTER_PATH.MYHEALTH_STACK;

export const useSelectHospital = () => {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const booking = useBooking();
  const { steps, change } = useImageSteps<CopySteps>();
  const { data, hasFailed, reload } = useLoad(accountService.GET_ACCOUNT_WITH_PATIENT, [{ with_recommend: true }], {
    covers: true,
  });
  const [chosen, setChosen] = useState<HospitalAccount>();

  return {
    isLoaded: !!data,
    hasFailed,
    reload,
    /** The hospitals of a brand that hold a proven record of the person. */
    accountsOf: (brand: HospitalAccount['group']) =>
      (data ?? []).filter(({ group, patient }) => group === brand && !!patient?.validated_at),
    chosen,
    choose: (account: HospitalAccount) => {
      setChosen(account);
      // The next booking starts at the same hospital.
      booking.change({ item_2: account });
    },
    selectHospital: () => {
      // The request that was followed so far is no longer the latest; what has been chosen stays.
      dispatch(resetImageStep());
      change({ ...steps, step_2: chosen });
      navigation.push(steps.step_1 === 'email' ? IMAGING.X_RAY_RESULTS.EMAIL_REQUEST_FORM : IMAGING.INPUT_ADDRESS);
    },
  };
};
