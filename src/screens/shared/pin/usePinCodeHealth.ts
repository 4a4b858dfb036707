import { useCallback, useEffect, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useBackButton } from '@/hooks/useBackButton';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { closeModalPinMyHealth } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { type BiometricSignature, useBiometrics } from '../biometrics';
import { askForSession } from './askForSession';
import { checkPin } from './checkPin';
import { proveIdentity } from './ForgetPin';
import { usePinPad } from './usePinPad';

export const usePinCodeHealth = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { navigate } = navigation;

  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const open = () => {
    // An answer that comes late must not open the records of whoever is here by then.
    if (!isHere.current) return;
    settings.my_health_verified = new Date().toISOString();
    dispatch(closeModalPinMyHealth());
  };

  const pad = usePinPad(async (password, tell) => {
    const reply = await dispatch(checkPin(() => LoginService.POST_VERIFY_LOGIN({ password }), tell));
    if (reply.success) open();
  });

  const handleBiometrics = async ({ signature, nounce }: Partial<BiometricSignature>) => {
    if (!signature || !nounce) return;
    const reply = await LoginService.POST_VERIFY_RSA_LOGIN({ provider: 'rsa', signature, nounce });
    if (reply.success) return open();
    askForSession(reply);
    pad.tell('common.error.exception');
  };
  const { startBiometrics, authenticateBiometrics, biometryType, dialPad, renderBiometricsIcon } = useBiometrics(
    handleBiometrics,
    undefined,
    { skipCheckKeysExistDialPad: false },
  );

  useEffect(() => void startBiometrics({ isFocused: true }), [startBiometrics]);

  /** Home goes in front before the gate goes away: nothing that it guards comes into sight. */
  const leave = useCallback(() => {
    navigate(ROUTER_PATH.BOTTOM_BAR.HOME_STACK);
    dispatch(closeModalPinMyHealth());
  }, [navigate, dispatch]);

  useBackButton(leave);

  return {
    pad,
    keys: dialPad,
    biometricsIcon: renderBiometricsIcon(),
    askSensor: () => void authenticateBiometrics({ biometryType }),
    leave,
    /** The gate goes away by itself when another screen stands in front. */
    forget: () => proveIdentity(navigation),
  };
};
