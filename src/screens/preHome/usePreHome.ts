import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STATUS } from '@/constants/statuses';
import { useNotification } from '@/hooks/useNotification';
import { currentLanguage } from '@/lang';
import { useBiometrics } from '@/screens/shared/biometrics';
import { pinProof } from '@/screens/shared/pin/pinProof';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { consentService } from '@/services/consentService';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import type { User } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getDozEdave } from '@/store/loaders/getDozEdave';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { logFailure } from '@/store/loaders/logFailure';
import { refreshHospitals, takeDefaultHospital } from '@/store/loaders/refreshHospitals';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { useRootNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { wait } from '@/utils/wait';
import { within } from '@/utils/within';

const keychain = createKeychainStorage();

const SHOW_PICTURE_MS = 1500;
/** With what comes before the PIN, the start holds nobody for more than ten seconds. */
const LONGEST_LOAD_MS = 2900;

/** A question above this screen would go with it. */
const onceInside = (ask: (act: () => unknown) => void) => (act: () => unknown) =>
  front.once(
    () => front.screen()?.name !== ROUTER_PATH.PRE_STACK,
    () => ask(act),
  );

/** Loads what the tabs show from the first moment, then opens them. Nothing that fails here keeps the person out. */
export const usePreHome = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // The phone tells only after the reset by what it was launched.
  const navigation = useRootNavigation();
  const { user } = useAppSelector(userState);
  const { checkAvailableBiometrics, createBiometricKeyPair } = useBiometrics();
  const askFirst = usePinFirst();
  const { handleCheckInitRoute } = useNotification({ navigation });
  const [loading, setLoading] = useState(true);

  const getAccountWithPatient = () => dispatch(refreshHospitals(user));

  const getConsentHealthData = async () => {
    const reply = await consentService.GET_CONSENTS('health');
    if (reply.success === STATUS.TRUE) settings.health_consent = reply.data;
  };

  const initialBio = async ({ profile }: Partial<User>) => {
    const { keysExist } = await checkAvailableBiometrics();
    if (!profile?.is_setting_biometric || keysExist) return;
    void createBiometricKeyPair(onceInside(askFirst));
  };

  // A logout may take the person back to the sign-in while this still loads.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const load = async () => {
    dispatch(takeDefaultHospital(user));
    void dispatch(getSmartNavigations());
    Event.emit('GET_COUNT_NOTIFICATION');
    await within(
      LONGEST_LOAD_MS,
      Promise.allSettled([getAccountWithPatient(), getConsentHealthData(), initialBio(user)]),
    );
    const hospital = selectCurrentHospital(store.getState());
    void dispatch(getDozEdave({ patientId: hospital ? hospital.patient?.id : undefined, lang: currentLanguage() }));
  };

  const start = async () => {
    await load().catch((failure) => logFailure('The start', failure));
    await wait(SHOW_PICTURE_MS);
    if (!isOpen.current) return;
    setLoading(false);
    pinProof().isGiven = false;
    navigation.reset(ROUTER_PATH.TAB_STACK, { onAnnoucement: () => void tellNews() });
    void handleCheckInitRoute();
  };

  /** Whoever is new to the telemedicine service is introduced to that first; the home screen asks for the news afterwards. */
  const tellNews = async () => {
    const { qarUserUuid } = userState(store.getState()).qarUser;
    const isKnown = !qarUserUuid || (await keychain.getItem(ENTRY.FIRST_TIME_LOGIN).catch(() => 'unknown'));
    if (isKnown) Event.emit('OPEN_ANNOUNCEMENT');
  };

  const started = useRef(false);
  useEffect(() => {
    if (started.current) return;
    started.current = true;
    void start();
    // Once, with the user record as it was when the screen opened.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return { loading };
};
