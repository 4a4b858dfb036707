import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { contractCompanyService } from '@/services/contractCompanyService';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { openModalLogout, tellFailure } from '@/store/modal';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { profileMenu } from './menu';

/** The sign of the reload stays long enough to be seen. */
const SETTLE_MS = 1000;

/** Whether a company pays for the person at the current hospital. */
const useContractCompanies = (): boolean => {
  const hospital = useAppSelector(selectCurrentHospital);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const { data, refresh } = useLoad(
    contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST,
    patientId !== undefined && [patientId],
    { mayBeNone: true },
  );
  useOnReturn(refresh);
  return !!data?.length;
};

export const useMyProfileHome = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { user, is_vitaroConfig } = useAppSelector(userState);
  const [refreshing, setRefreshing] = useState(false);
  const { firstname, lastname } = user.profile ?? {};

  const fetchProfile = async () => {
    setRefreshing(true);
    const { success } = await dispatch(getUserMe());
    setTimeout(() => {
      setRefreshing(false);
      if (success) return;
      dispatch(tellFailure());
    }, SETTLE_MS);
  };

  return {
    name: `${firstname || '-'} ${lastname || ''}`,
    hasCompanies: useContractCompanies(),
    menu: profileMenu(is_vitaroConfig, (route) => navigate(route)),
    refreshing,
    fetchProfile,
    logOut: () => void dispatch(openModalLogout()),
  };
};
