import { useEffect, useState } from 'react';
import { paymentService } from '@/services/paymentService';
import type { Payment } from '@/services/types/payment';
import { logFailure } from '@/store/loaders/logFailure';
import { readDate } from '@/utils/date';

type Id = Payment['id'];

/** "error", "expired", or the time at which the money came. */
export type PaymentResult = string;

const EVERY_MS = 3000;

export const resultOf = (payment: Payment): PaymentResult | undefined => {
  const { error_code, error_message, expired_at, is_active, paid_at } = payment;
  if (error_code || error_message || is_active !== true) return 'error';
  if (paid_at) return paid_at;
  const end = readDate(expired_at);
  return end && end.valueOf() < Date.now() ? 'expired' : undefined;
};

export const isPaidAt = (result: PaymentResult): boolean => result !== 'error' && result !== 'expired';

const NONE: readonly Id[] = [];

/**
 * Asks the back end what has become of a payment, until it knows. The list of methods is no time to ask.
 * `others` count only if they are paid after all: a saved code outlives the turn to another method.
 */
export const useExpiredTokenChecker = (
  paymentId: Id | undefined,
  step: number,
  others = NONE,
): PaymentResult | undefined => {
  const [known, setKnown] = useState<{ id?: Id; result: PaymentResult }>();
  const result = known && known.id === paymentId ? known.result : undefined;
  const isAsking = (paymentId !== undefined || others.length > 0) && step !== 1 && !result;

  useEffect(() => {
    if (!isAsking) return undefined;
    let isOver = false;
    const ask = async (id: Id) => {
      const reply = await paymentService.GET_PAYMENT_STATUS_BY_ID(id);
      if (isOver) return;
      if (!reply?.success) return logFailure('The payment status', reply);
      const found = resultOf(reply.data ?? {});
      if (found && (id === paymentId || isPaidAt(found))) setKnown({ id: paymentId, result: found });
    };
    const timer = setInterval(() => {
      if (paymentId !== undefined) void ask(paymentId);
      others.forEach((id) => void ask(id));
    }, EVERY_MS);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [isAsking, paymentId, others, step]);

  return result;
};
