import type { Payment } from '@/services/types/payment';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';
import { isPaid } from '../invoice';

/** "error", "expired", or the time at which the money came: "paid" where nobody says that. */
export type PaymentResult = string;

export const isPaidAt = (result: PaymentResult): boolean => result !== 'error' && result !== 'expired';

/** What has become of a payment; nothing while that is open. */
export const resultOf = (payment: Payment): PaymentResult | undefined => {
  const { error_code, error_message, expired_at, invoice, is_active, paid_at } = payment;
  if (error_code || error_message || is_active !== true) return 'error';
  if (paid_at) return paid_at;
  // At the hospital's desk, say, while the code was in sight: nobody may pay that any more.
  if (isPaid({ payment_status: invoice?.status })) return 'paid';
  const end = readDate(expired_at);
  return end && end.valueOf() < serverNow() ? 'expired' : undefined;
};
