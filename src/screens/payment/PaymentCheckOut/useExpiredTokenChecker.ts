import { useEffect, useRef } from 'react';
import { paymentService } from '@/services/paymentService';
import type { Payment } from '@/services/types/payment';
import { logFailure } from '@/store/loaders/logFailure';
import { onReturn } from '../onReturn';
import type { CheckOut } from './checkOut';
import { type PaymentResult, resultOf } from './result';

const EVERY_MS = 3000;

/** Polling: asks the back end what has become of the payments. The list of methods is no time to ask. */
export const useExpiredTokenChecker = (
  payments: readonly Payment[],
  step: CheckOut['step'],
  tell: (id: Payment['id'], result: PaymentResult) => void,
): void => {
  const listener = useRef(tell);
  useEffect(() => {
    listener.current = tell;
  });

  useEffect(() => {
    if (!payments.length || step === 'choosing') return undefined;
    let isOver = false;
    const ask = async ({ id }: Payment) => {
      const reply = await paymentService.GET_PAYMENT_STATUS_BY_ID(id);
      if (isOver) return;
      if (!reply?.success || !reply.data) return logFailure('The payment status', reply);
      const result = resultOf(reply.data);
      if (result) listener.current(id, result);
    };
    const askAll = () => payments.forEach((payment) => void ask(payment));
    const timer = setInterval(askAll, EVERY_MS);
    const stopListening = onReturn(askAll);
    return () => {
      isOver = true;
      clearInterval(timer);
      stopListening();
    };
  }, [payments, step]);
};
