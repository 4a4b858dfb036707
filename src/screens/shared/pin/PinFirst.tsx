import { useRef, useState } from 'react';
import { ScreenWindow } from '@/components/modals/Window';
import { useBackButton } from '@/hooks/useBackButton';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { useAppNavigation } from '@/utils/navigation';
import { checkPin } from './checkPin';
import { proveIdentity } from './ForgetPin';
import { PinStep } from './PinStep';
import { usePinPad } from './usePinPad';

/** For what only the owner of the account may do: that a phone is unlocked proves nobody. */
export const usePinFirst = () => {
  const navigation = useAppNavigation();
  const wish = useRef<() => unknown>(undefined);
  const [isOpen, setOpen] = useState(false);

  const close = (act?: () => unknown): void => {
    wish.current = undefined;
    setOpen(false);
    act?.();
  };

  return {
    /** Asks for the PIN, then does it. */
    askFirst: (act: () => unknown) => {
      wish.current = act;
      setOpen(true);
    },
    /** What `PinFirst` needs. */
    question: {
      isOpen,
      onBack: () => close(),
      // An answer that comes after the person has turned back finds nothing to do.
      onRight: () => close(wish.current),
      /** Whoever signs in with a finger may not have needed the PIN for years. */
      onForget: () => close(() => proveIdentity(navigation)),
    },
  };
};

type Question = ReturnType<typeof usePinFirst>['question'];

const AskPin = ({ onBack, onRight, onForget }: Question) => {
  const dispatch = useAppDispatch();
  const pad = usePinPad(async (password, tell) => {
    const reply = await dispatch(checkPin(() => LoginService.POST_VERIFY_LOGIN({ password }), tell));
    if (reply.success) onRight();
  });
  useBackButton(onBack);
  return <PinStep pad={pad} title="login.enterPin" onBack={onBack} onForget={onForget} />;
};

export const PinFirst = (question: Question) => (
  <ScreenWindow isOpen={question.isOpen} onBack={question.onBack}>
    {question.isOpen && <AskPin {...question} />}
  </ScreenWindow>
);
