import { useEffect, useState } from 'react';
import { ScreenWindow } from '@/components/modals/Window';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  closeModalPinDeleteAccount,
  closeModalPinFirst,
  closeModalPinMyHealth,
  modalPinDeleteAccount,
  modalPinFirst,
  modalPinMyHealth,
} from '@/store/modal';
import { front, useFront } from '@/utils/front';
import { PinCodeDeleteAccount, PinCodeFirst, PinCodeHealth } from '../pin';

/** The records, and the consent that lies ready behind the PIN. */
const GUARDED: string[] = [ROUTER_PATH.BOTTOM_BAR.MYHEALTH_STACK, ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT];

const isGuarding = () => {
  const screen = front.screen();
  return !screen || GUARDED.includes(screen.name);
};

/**
 * Stands before the health records; the screen in it closes it. It also goes when anything else comes to the front,
 * and the records ask for the PIN anew when they show next.
 */
export const PinMyHealth = () => {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(modalPinMyHealth);
  const isWanted = useFront(isGuarding);

  useEffect(() => {
    if (isOpen && !isWanted) dispatch(closeModalPinMyHealth());
  }, [isOpen, isWanted, dispatch]);

  return (
    <ScreenWindow isOpen={isOpen && isWanted} isOfApp>
      <PinCodeHealth />
    </ScreenWindow>
  );
};

/** Asks who is there before what only the owner may do. */
export const PinFirst = () => {
  const dispatch = useAppDispatch();
  const act = useAppSelector(modalPinFirst);
  // Something else may still wait for the PIN beneath what a message has opened: each has a window of its own.
  const [{ latest, count }, setLatest] = useState({ latest: act, count: 0 });
  if (act && act !== latest) setLatest({ latest: act, count: count + 1 });
  return (
    <ScreenWindow key={count} isOpen={!!act} onBack={() => dispatch(closeModalPinFirst())}>
      {!!act && <PinCodeFirst />}
    </ScreenWindow>
  );
};

/** Asks who is there before an account goes for good. The screen in it closes it. */
export const PinDeleteAccount = () => {
  const dispatch = useAppDispatch();
  return (
    <ScreenWindow isOpen={useAppSelector(modalPinDeleteAccount)} onBack={() => dispatch(closeModalPinDeleteAccount())}>
      <PinCodeDeleteAccount />
    </ScreenWindow>
  );
};
