import type { Payment } from '@/services/types/payment';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';
import { isPaid } from '../invoice';

export type PaymentResult = 'paid' | 'error' | 'expired';

/** What has become of a payment; nothing while that is open. */
export const resultOf = (payment: Payment): PaymentResult | undefined => {
  const { error_code, error_message, expired_at, invoice, is_active, paid_at } = payment;
  if (error_code || error_message || is_active !== true) return 'error';
  if (readDate(paid_at)) return 'paid';
  // At the hospital's desk, say, while the code was in sight: nobody may pay that any more.
  if (isPaid({ payment_status: invoice?.status })) return 'paid';
  const end = readDate(expired_at);
  return end && end.valueOf() < serverNow() ? 'expired' : undefined;
};
