import { useEffect, useRef } from 'react';
import { paymentService } from '@/services/paymentService';
import { presentSession } from '@/services/session';
import type { Payment } from '@/services/types/payment';
import { logFailure } from '@/store/loaders/logFailure';
import { onReturn } from '../onReturn';
import type { CheckOut } from './checkOut';
import { type PaymentResult, resultOf } from './result';

const EVERY_MS = 3000;

type Tell = (id: Payment['id'], result: PaymentResult) => void;

/** Polling: asks the back end what has become of the payments, until the answer is called or the person signs out. */
export const askFor = (payments: readonly Payment[], tell: Tell): (() => void) => {
  const session = presentSession();
  let isOver = false;
  const ask = async ({ id }: Payment) => {
    const reply = await paymentService.GET_PAYMENT_STATUS_BY_ID(id);
    if (isOver) return;
    if (!reply?.success || !reply.data) return logFailure('The payment status', reply);
    const result = resultOf(reply.data);
    if (result) tell(id, result);
  };
  const askAll = () => (session === presentSession() ? payments.forEach((payment) => void ask(payment)) : stop());
  const timer = setInterval(askAll, EVERY_MS);
  const stopListening = onReturn(askAll);
  const stop = () => {
    isOver = true;
    clearInterval(timer);
    stopListening();
  };
  return stop;
};

/** The list of methods is no time to ask. */
export const useExpiredTokenChecker = (payments: readonly Payment[], step: CheckOut['step'], tell: Tell): void => {
  const listener = useRef(tell);
  useEffect(() => {
    listener.current = tell;
  });

  useEffect(() => {
    if (!payments.length || step === 'choosing') return undefined;
    return askFor(payments, (id, result) => listener.current(id, result));
  }, [payments, step]);
};
