import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { useBooking } from '@/screens/shared/appointments/booking';
import type { HospitalAccount } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { refreshHospitals } from '@/store/loaders/refreshHospitals';
import { userState } from '@/store/user';
import { allHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';

export const useAppointmentOtherChooseHospital = () => {
  const hospitals = useAppSelector(allHospital);
  const { user } = useAppSelector(userState);
  const dispatch = useAppDispatch();
  const cover = useCover();
  const { navigate } = useAppNavigation();
  const { read, begin } = useBooking();
  const [brand, setBrand] = useState<HospitalAccount['group']>('sv');
  const [chosen, setChosen] = useState<HospitalAccount['key']>();

  return {
    brand,
    setBrand,
    hospitals: hospitals.filter(({ group }) => group === brand),
    /** The list comes when the app starts, and a start goes on without it. */
    hasFailed: !hospitals.length,
    retry: () => cover(() => dispatch(refreshHospitals(user))),
    chosen,
    choose: (account: HospitalAccount) => {
      setChosen(account.key);
      // Clinics and patient records belong to one hospital: what was chosen at another one goes.
      begin({ item_1: read().item_1, item_2: { ...account, check: true } });
      navigate(ROUTER_PATH.APPOINTMENT_STACK.OTHER);
    },
  };
};
