import { useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STATUS } from '@/constants/statuses';
import { useNotification } from '@/hooks/useNotification';
import { currentLanguage } from '@/lang';
import { useBiometrics } from '@/screens/shared/biometrics';
import { accountService } from '@/services/accountService';
import { consentService } from '@/services/consentService';
import type { HospitalAccount, Patient, User } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getDozEdave } from '@/store/loaders/getDozEdave';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { chooseHospital } from '@/store/loaders/refreshHospitals';
import { userState } from '@/store/user';
import { setCurrentHospital, setHospitalList } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';

const SHOW_PICTURE_MS = 1500;

/** Loads what the tabs show from the first moment, then opens them. Nothing that fails here keeps the person out. */
export const usePreHome = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { user } = useAppSelector(userState);
  const { checkAvailableBiometrics, createBiometricKeyPair } = useBiometrics();
  const { handleCheckInitRoute } = useNotification({ navigation });
  const [loading, setLoading] = useState(true);

  const getAccountWithPatient = async ({ patients }: Partial<User>): Promise<Patient['id'] | undefined> => {
    const reply = await accountService.GET_ACCOUNT_WITH_PATIENT({ is_all_account: true });
    if (reply.success !== STATUS.TRUE) return undefined;
    const accounts = reply.data ?? [];
    dispatch(setHospitalList(accounts));
    const current = chooseHospital(accounts, patients);
    dispatch(setCurrentHospital(current ?? ''));
    return current?.patient?.id;
  };

  const getConsentHealthData = async () => {
    const reply = await consentService.GET_CONSENTS('health');
    if (reply.success === STATUS.TRUE) settings.health_consent = reply.data;
  };

  const initialBio = async ({ profile }: Partial<User>) => {
    const { keysExist } = await checkAvailableBiometrics();
    if (profile?.is_setting_biometric && !keysExist) createBiometricKeyPair();
  };

  // A logout may take the person back to the sign-in while this still loads.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const start = async () => {
    dispatch(getSmartNavigations());
    const [account] = await Promise.allSettled([
      getAccountWithPatient(user),
      Event.emit('GET_COUNT_NOTIFICATION'),
      getConsentHealthData(),
      initialBio(user),
    ]);
    const patientId = account.status === 'fulfilled' ? account.value : undefined;
    dispatch(getDozEdave({ patientId, lang: currentLanguage() }));
    await new Promise((resolve) => setTimeout(resolve, SHOW_PICTURE_MS));
    if (!isOpen.current) return;
    setLoading(false);
    navigation.reset(ROUTER_PATH.TAB_STACK, { onAnnoucement: () => Event.emit('OPEN_ANNOUNCEMENT') });
    handleCheckInitRoute();
  };

  const started = useRef(false);
  useEffect(() => {
    if (started.current) return;
    started.current = true;
    start();
    // Once, with the user record as it was when the screen opened.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return { loading };
};
