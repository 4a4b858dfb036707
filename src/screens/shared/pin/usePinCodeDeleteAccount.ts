import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useBackButton } from '@/hooks/useBackButton';
import { useRequest } from '@/hooks/useRequest';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { closeModalPinDeleteAccount, modalPinDeleteAccount, openModalReasonDeleteAccount } from '@/store/modal';
import type { RootState } from '@/store/types';
import { useAppNavigation } from '@/utils/navigation';
import { wait } from '@/utils/wait';
import { checkPin } from './checkPin';
import { proveIdentity } from './ForgetPin';
import { type Tell, usePinPad } from './usePinPad';
import { READ_MESSAGE_MS } from './readMessage';

/** Two entries, so that nobody deletes an account by habit. The second is checked at the server. */
export const usePinCodeDeleteAccount = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const request = useRequest();
  const [stage, setStage] = useState<1 | 2>(1);
  const first = useRef('');

  const startOver = async () => {
    await wait(READ_MESSAGE_MS);
    setStage(1);
  };

  const verifyPin = async (password: string, tell: Tell) => {
    const check = checkPin(() => LoginService.POST_VERIFY_LOGIN({ password }), tell);
    const reply = await request(() => dispatch(check), { silent: true });
    // Whoever has left meanwhile has thought better of it.
    if (!reply || !modalPinDeleteAccount(getState())) return;
    if (reply.success) {
      dispatch(closeModalPinDeleteAccount());
      dispatch(openModalReasonDeleteAccount());
      return;
    }
    await startOver();
  };

  const pad = usePinPad((pin, tell) => {
    if (stage === 2 && pin === first.current) return verifyPin(pin, tell);
    if (stage === 2) {
      tell('common.pin.pinNotCompare');
      return startOver();
    }
    first.current = pin;
    setStage(2);
  });

  const goBack = () => {
    pad.clear();
    if (stage === 1 || pad.isBusy) dispatch(closeModalPinDeleteAccount());
    else setStage(1);
  };

  useBackButton(goBack);

  const forget = () => {
    dispatch(closeModalPinDeleteAccount());
    proveIdentity(navigation);
  };

  return { pad, stage, goBack, forget };
};
