import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useBackButton } from '@/hooks/useBackButton';
import { useRequest } from '@/hooks/useRequest';
import { isPinRefused } from './isPinRefused';
import { LoginService } from '@/services/LoginService';
import { closeModalPinDeleteAccount, modalPinDeleteAccount, openModalReasonDeleteAccount } from '@/store/modal';
import type { RootState } from '@/store/types';
import { askForSession } from './askForSession';
import { type Tell, usePinPad } from './usePinPad';
import { READ_MESSAGE_MS, wait } from './wait';

/** Two entries, so that nobody deletes an account by habit. The second is checked at the server. */
export const usePinCodeDeleteAccount = () => {
  const { dispatch, getState } = useStore<RootState>();
  const request = useRequest();
  const [stage, setStage] = useState<1 | 2>(1);
  const first = useRef('');

  const startOver = async (tell: Tell, message: string) => {
    tell(message);
    await wait(READ_MESSAGE_MS);
    setStage(1);
  };

  const verifyPin = async (password: string, tell: Tell) => {
    const reply = await request(() => LoginService.POST_VERIFY_LOGIN({ password }), { silent: true });
    // Whoever has left meanwhile has thought better of it.
    if (!reply || !modalPinDeleteAccount(getState())) return;
    if (reply.success) {
      dispatch(closeModalPinDeleteAccount());
      dispatch(openModalReasonDeleteAccount());
      return;
    }
    askForSession(reply);
    // Without an answer nobody knows whether the PIN was right.
    await startOver(tell, isPinRefused(reply) ? 'login.invalidPIN' : 'common.error.exception');
  };

  const pad = usePinPad((pin, tell) => {
    if (stage === 2) return pin === first.current ? verifyPin(pin, tell) : startOver(tell, 'common.pin.pinNotCompare');
    first.current = pin;
    setStage(2);
  });

  const goBack = () => {
    pad.clear();
    if (stage === 1 || pad.isBusy) dispatch(closeModalPinDeleteAccount());
    else setStage(1);
  };

  useBackButton(goBack);

  return { pad, stage, goBack };
};
