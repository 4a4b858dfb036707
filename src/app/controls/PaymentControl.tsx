import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';

/** The first screen doesn't wait for their code. Without a network there is nothing to ask, either. */
const payments = async (run: (code: typeof import('@/screens/payment/tellPayment')) => unknown) => {
  const code = await import('@/screens/payment/tellPayment').catch(() => undefined);
  if (code) run(code);
};

/** Whoever has paid in the banking app comes back to see that, also when the system has ended the app meanwhile. */
export const PaymentControl = () => {
  const person = useAppSelector(userState).user.uuid;
  useEffect(() => {
    if (!person) return undefined;
    void payments(({ resumePayments }) => resumePayments());
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') void payments(({ tellPayment }) => tellPayment({ what: 'returned' }));
    });
    return () => returning.remove();
  }, [person]);
  return null;
};
