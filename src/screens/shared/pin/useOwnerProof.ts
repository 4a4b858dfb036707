import { useEffect } from 'react';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { type BiometricSignature, useBiometrics } from '../biometrics';
import { askForSession } from './askForSession';
import { checkPin } from './checkPin';
import { usePinPad } from './usePinPad';

/**
 * Asks whoever holds the phone for the PIN, or for the finger or face that the owner has put in its place. The answer may
 * come when another screen is in front.
 */
export const useOwnerProof = (onProven: () => void) => {
  const dispatch = useAppDispatch();

  const pad = usePinPad(async (password, tell) => {
    const reply = await dispatch(checkPin(() => LoginService.POST_VERIFY_LOGIN({ password }), tell));
    if (reply.success) onProven();
  });

  const handleBiometrics = async ({ signature, nounce }: Partial<BiometricSignature>) => {
    if (!signature || !nounce) return;
    const reply = await LoginService.POST_VERIFY_RSA_LOGIN({ provider: 'rsa', signature, nounce });
    if (reply.success) return onProven();
    askForSession(reply);
    pad.tell('common.error.exception');
  };
  const { startBiometrics, authenticateBiometrics, biometryType, dialPad, renderBiometricsIcon } = useBiometrics(
    handleBiometrics,
    undefined,
    { skipCheckKeysExistDialPad: false },
  );

  // Once: when a message opens above it, this belongs to another flow for a while.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => void startBiometrics({ isFocused: true }), []);

  return {
    pad,
    keys: dialPad,
    biometricsIcon: renderBiometricsIcon(),
    onBiometrics: () => void authenticateBiometrics({ biometryType }),
  };
};
