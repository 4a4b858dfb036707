import { useRef, useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import { useBiometrics } from '@/screens/shared/biometrics';
import { proveIdentity } from '@/screens/shared/pin/ForgetPin';
import { isPinRefused } from '@/screens/shared/pin/isPinRefused';
import { pinProof } from '@/screens/shared/pin/pinProof';
import { savePin } from '@/screens/shared/pin/savePin';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import type { Tell } from '@/screens/shared/pin/usePinPad';
import { READ_MESSAGE_MS } from '@/screens/shared/pin/readMessage';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { tellFailure } from '@/store/modal';
import { setRegisterSuccess, signInState } from '@/store/signIn';
import type { Loader } from '@/store/types';
import { getUserHasPin, setUserHasPin, setWrongPins } from '@/store/userPersist';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { wait } from '@/utils/wait';
import { rememberUser } from '../completeSignIn';

const setPin =
  (new_password: string): Loader<ApiResult> =>
  async (dispatch) => {
    const saved = await savePin({ new_password });
    if (!saved.success) return saved;
    pinProof().isGiven = true;
    try {
      // After a restart only the secure store knows the session, and an end of it would go unnoticed.
      settings.api_token ||= (await createKeychainStorage().getItem(ENTRY.SESSION)) ?? undefined;
      const user = await dispatch(getUserMe());
      if (user.success) await rememberUser(user.data);
    } catch {
      console.warn('The PIN is saved, but this device does not remember the person.');
    }
    dispatch(setUserHasPin('true'));
    dispatch(setWrongPins(0));
    return saved;
  };

/** Asks for a new PIN twice and saves it. */
export const useSetPin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { createBiometricKeyPair } = useBiometrics();
  const askFirst = usePinFirst();
  const hasPin = useAppSelector(getUserHasPin);
  const { forgetPin } = useAppSelector(signInState);
  const [stage, setStage] = useState<1 | 2>(1);
  const [isSaved, setSaved] = useState(false);
  const first = useRef('');

  const startOver = () => {
    first.current = '';
    setStage(1);
  };

  const forget = () => {
    startOver();
    proveIdentity(navigation);
  };

  const upDatePin = async (pin: string): Promise<void> => {
    const reply = await request(() => dispatch(setPin(pin)), { silent: true, unsure: 'app.unsure.pin' });
    if (!reply) startOver();
    else if (reply.success) {
      dispatch(setRegisterSuccess(false));
      if (!forgetPin) void createBiometricKeyPair(askFirst);
      setSaved(true);
    } else if (isPinRefused(reply) && (hasPin === 'false' || (hasPin === 'true' && forgetPin))) {
      forget();
    } else {
      startOver();
      dispatch(tellFailure());
    }
  };

  const differ = async (tell: Tell): Promise<void> => {
    tell('common.pin.pinNotCompare');
    await wait(READ_MESSAGE_MS);
    startOver();
  };

  const enter = (pin: string, tell: Tell): Promise<void> | void => {
    if (stage === 2) return pin === first.current ? upDatePin(pin) : differ(tell);
    first.current = pin;
    setStage(2);
  };

  return { stage, isSaved, enter, startOver, forget };
};
