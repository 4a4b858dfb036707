import { ScreenWindow } from '@/components/modals/Window';
import { useAppSelector } from '@/store';
import { modalPinDeleteAccount, modalPinMyHealth } from '@/store/modal';
import { PinCodeDeleteAccount, PinCodeHealth } from '../pin';

/** Stands before the health records. The screen in it closes it. */
export const PinMyHealth = () => (
  <ScreenWindow isOpen={useAppSelector(modalPinMyHealth)}>
    <PinCodeHealth />
  </ScreenWindow>
);

/** Asks who is there before an account goes for good. The screen in it closes it. */
export const PinDeleteAccount = () => (
  <ScreenWindow isOpen={useAppSelector(modalPinDeleteAccount)}>
    <PinCodeDeleteAccount />
  </ScreenWindow>
);
