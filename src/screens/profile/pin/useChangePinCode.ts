import { useRef, useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import { proveIdentity } from '@/screens/shared/pin/ForgetPin';
import { savePin } from '@/screens/shared/pin/savePin';
import { checkPin } from '@/screens/shared/pin/checkPin';
import { type Tell, usePinPad } from '@/screens/shared/pin/usePinPad';
import { READ_MESSAGE_MS } from '@/screens/shared/pin/readMessage';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { knownUserId } from '@/store/loaders/knownUserId';
import type { Loader } from '@/store/types';
import { setUserHasPin } from '@/store/userPersist';
import { useAppNavigation } from '@/utils/navigation';
import { wait } from '@/utils/wait';

const signIn =
  (password: string): Loader<ApiResult> =>
  async (dispatch) =>
    LoginService.POST_LOGIN({ provider: 'pin', user_uuid: await dispatch(knownUserId()), password });

/** The PIN of now, the new one, and the new one again. */
export const useChangePinCode = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const [stage, setStage] = useState<1 | 2 | 3>(1);
  const [isChanged, setChanged] = useState(false);
  const entered = useRef({ old: '', next: '' });

  const startOver = () => {
    entered.current = { old: '', next: '' };
    setStage(1);
  };

  const validatePin = async (pin: string, tell: Tell) => {
    const check = checkPin(() => dispatch(signIn(pin)), tell, 'common.pin.oldPinError');
    const reply = await request(() => dispatch(check), { silent: true });
    if (!reply?.success) return;
    entered.current.old = pin;
    setStage(2);
  };

  const upDatePin = async () => {
    const { old, next } = entered.current;
    const reply = await request(() => savePin({ old_password: old, new_password: next }), {
      unsure: 'app.unsure.pin',
    });
    if (reply?.success) {
      dispatch(setUserHasPin('true'));
      setChanged(true);
    } else {
      startOver();
    }
  };

  const differ = async (tell: Tell) => {
    tell('common.pin.pinNotCompare');
    await wait(READ_MESSAGE_MS);
    setStage(2);
  };

  const pad = usePinPad((pin, tell) => {
    if (stage === 1) return validatePin(pin, tell);
    if (stage === 3) return pin === entered.current.next ? upDatePin() : differ(tell);
    entered.current.next = pin;
    setStage(3);
  });

  return {
    pad,
    stage,
    isChanged,
    forget: () => proveIdentity(navigation),
    goBack: () => {
      if (stage === 1 || pad.isBusy || isChanged) {
        navigation.goBack();
        return;
      }
      pad.clear();
      startOver();
    },
  };
};
