import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useBooking } from '@/screens/shared/appointments/booking';
import { accountService } from '@/services/accountService';
import type { HospitalAccount } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { allHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';

const ALL = { is_all_account: true };

export const useAppointmentOtherChooseHospital = () => {
  const known = useAppSelector(allHospital);
  // The list comes when the app starts, and a start goes on without it.
  const { data, hasFailed, reload } = useLoad(accountService.GET_ACCOUNT_WITH_PATIENT, !known.length && [ALL], {
    covers: true,
  });
  const hospitals = known.length ? known : data;
  const { navigate } = useAppNavigation();
  const { read, begin } = useBooking();
  const [brand, setBrand] = useState<HospitalAccount['group']>('sv');
  const [chosen, setChosen] = useState<HospitalAccount['key']>();

  return {
    brand,
    setBrand,
    /** Absent until they have come. */
    hospitals: hospitals?.filter(({ group }) => group === brand),
    hasFailed,
    retry: reload,
    chosen,
    choose: (account: HospitalAccount) => {
      setChosen(account.key);
      // Clinics and patient records belong to one hospital: what was chosen at another one goes.
      begin({ item_1: read().item_1, item_2: { ...account, check: true } });
      navigate(ROUTER_PATH.APPOINTMENT_STACK.OTHER);
    },
  };
};
