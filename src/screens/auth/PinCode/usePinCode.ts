import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { storage } from '@/platform/storage';
import { type BiometricSignature, useBiometrics } from '@/screens/shared/biometrics';
import { usePinPad } from '@/screens/shared/pin/usePinPad';
import { useAppSelector } from '@/store';
import { setRegisterSuccess, signInState } from '@/store/signIn';
import type { RootState } from '@/store/types';
import { getUserHasPin } from '@/store/userPersist';
import { useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { useCheckPin } from './useCheckPin';
import { useSetPin } from './useSetPin';

/** A new PIN is set, or the known one lets the person in. */
type Mode = 'login' | 'checkPin';

/** Decided at each arrival: the person may come back from proving who he or she is, or have given that up. */
const useMode = (): { mode?: Mode; isForgotten?: boolean } => {
  const store = useStore<RootState>();
  const [state, setState] = useState<{ mode?: Mode; isForgotten?: boolean }>({});

  useFocusEffect(
    useCallback(() => {
      let left = false;
      const handleFilterType = async () => {
        const userId = await storage.getItem('user_uuid').catch(() => null);
        if (left) return;
        const isKnown = !!userId && getUserHasPin(store.getState()) === 'true';
        if (!isKnown) store.dispatch(setRegisterSuccess(true));
        const isForgotten = signInState(store.getState()).forgetPin;
        setState({ mode: isKnown && !isForgotten ? 'checkPin' : 'login', isForgotten });
      };
      void handleFilterType();
      return () => {
        left = true;
      };
    }, [store]),
  );
  return state;
};

const SET_TITLES = { 1: 'login.setPinCode', 2: 'login.setPinCodeConfirm' };

export const usePinCode = () => {
  const { isFirstTime = false } = useParams<'PinCode'>();
  const { mode, isForgotten } = useMode();
  const { registerSuccess } = useAppSelector(signInState);
  const check = useCheckPin();
  const set = useSetPin();
  const isCheck = mode === 'checkPin' && !set.isSaved;
  const pad = usePinPad(isCheck ? check.loginPin : set.enter);

  const handleBiometrics = ({ signature, nounce }: BiometricSignature) => {
    if (isCheck) void check.loginBio({ signature, nounce }, pad.tell);
  };
  const { startBiometrics, authenticateBiometrics, biometryType, dialPad, renderBiometricsIcon } =
    useBiometrics(handleBiometrics);

  useEffect(() => {
    if (isCheck) void startBiometrics({ isFocused: true });
  }, [isCheck, startBiometrics]);

  return {
    pad,
    isReady: !!mode,
    isSaved: set.isSaved,
    title: isCheck ? 'login.enterPin' : SET_TITLES[set.stage],
    keys: isCheck ? dialPad : undefined,
    biometricsIcon: renderBiometricsIcon(),
    askSensor: () => authenticateBiometrics({ biometryType }),
    canForget: !isFirstTime && (isCheck || !isForgotten),
    forget: () => {
      pad.clear();
      set.forget();
    },
    /** For developers only. */
    back:
      settings.env === 'dev' && !registerSuccess
        ? () => {
            pad.clear();
            if (set.stage === 1) check.resetToLogin();
            else set.startOver();
          }
        : undefined,
  };
};
