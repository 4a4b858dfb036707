import { useEffect } from 'react';
import { AppState } from 'react-native';
import { resumePayments, tellPayment } from '@/screens/payment/tellPayment';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';

/** Whoever has paid in the banking app comes back to see that, also when the system has ended the app meanwhile. */
export const PaymentControl = () => {
  const person = useAppSelector(userState).user.uuid;
  useEffect(() => {
    if (!person) return undefined;
    void resumePayments();
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') tellPayment({ what: 'returned' });
    });
    return () => returning.remove();
  }, [person]);
  return null;
};
