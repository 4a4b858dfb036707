import type { Language } from '@/constants/languages';
import type { Package, PackageOrder } from '@/services/types/package';
import type { Amount } from '@/services/types/payment';
import { dateInDigits } from '@/utils/date';
import { lastDayToBuy } from '@/utils/packages';
import { statusKeyOf } from '@/utils/paymentStatus';
import { moneyToPay } from '../invoice';

/** "฿ 1,234.50"; "-" for an amount that is unknown. */
export const baht = (amount?: Amount | null): string => moneyToPay(amount).replace('฿', '฿ ');

type Period = Record<'start_date' | 'end_date', string>;

export const buyPeriod = (offer: Package, language: Language): Period => ({
  start_date: dateInDigits(offer.purchase_start_date, language),
  end_date: dateInDigits(lastDayToBuy(offer), language),
});

export const usagePeriod = (offer: Package, language: Language): Period => ({
  start_date: dateInDigits(offer.usage_start_date, language),
  end_date: dateInDigits(offer.usage_end_date, language),
});

const statusOf = (order?: PackageOrder): string => statusKeyOf(order?.status) ?? '';

/** The hospital has the money, whatever became of the receipt. */
export const isPaid = (order?: PackageOrder): boolean => ['paid', 'receipt_failed'].includes(statusOf(order));

export const isUnpaid = (order?: PackageOrder): boolean =>
  ['payment_pending', 'payment_failed'].includes(statusOf(order));

/** The attempt to pay has ended without money. */
export const hasFailed = (order?: PackageOrder): boolean =>
  ['payment_failed', 'payment_cancelled'].includes(statusOf(order));
