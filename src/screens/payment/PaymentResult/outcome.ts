import type { Invoice } from '@/services/types/payment';
import { isPaid } from '../invoice';
import type { PaymentParams } from '../params';

/** What is said of a payment, true or not. */
export type Claim = Pick<PaymentParams['PaymentResults'], 'is_success' | 'is_expired' | 'isConfirmed'>;

export type Outcome = 'paid' | 'without receipt' | 'expired' | 'cancelled' | 'failed' | 'unknown';

/**
 * What has become of a payment. The hospital's own record of the invoice counts first; that the payment has worked or
 * failed is believed of nobody but the back end, for a link or a web page can claim anything.
 */
export const outcomeOf = ({ is_success, is_expired, isConfirmed }: Claim, invoice?: Invoice): Outcome => {
  if (isPaid(invoice)) return invoice?.receipt_no ? 'paid' : 'without receipt';
  // The money has come, but the hospital's books don't show it yet.
  if (is_success === 'true' && isConfirmed) return invoice ? 'without receipt' : 'paid';
  if (invoice?.payment_status?.key === 'payment_cancelled') return 'cancelled';
  if (is_success === 'false' && isConfirmed) return is_expired ? 'expired' : 'failed';
  // The bill may still tell of an earlier try: a failure counts only where the bank's link tells of it too.
  return is_success === 'false' && invoice?.payment_status?.key === 'payment_failed' ? 'failed' : 'unknown';
};

export type Texts = [title: string, description: string];

/** The bill itself says why it has been cancelled. */
export const PAYMENT_TEXTS: Record<Exclude<Outcome, 'cancelled'>, Texts> = {
  paid: ['payment.success', 'payment.thankYouForTrust'],
  'without receipt': ['payment.success', 'payment.receipt_cancelled'],
  expired: ['payment.fail', 'payment.tryAgain'],
  failed: ['payment.fail', 'payment.tryAgainPay'],
  unknown: ['app.payment.unknown', 'app.payment.doNotRepeat'],
};

export const hasMoney = (outcome?: Outcome): boolean => outcome === 'paid' || outcome === 'without receipt';

export const isSettled = (outcome: Outcome): boolean => outcome !== 'unknown' && outcome !== 'without receipt';

/**
 * Another look at the invoice would tell no more. Money sent in the last seconds is still on its way; and a failure is
 * not told before the invoice has been seen.
 */
export const isFinal = (outcome: Outcome, invoice?: Invoice): boolean =>
  isSettled(outcome) && outcome !== 'expired' && !(outcome === 'failed' && !invoice);
