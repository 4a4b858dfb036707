import type { Language } from '@/constants/languages';
import type { Package, PackageOption, PackageOrder } from '@/services/types/package';
import type { Amount } from '@/services/types/payment';
import { dateInDigits } from '@/utils/date';
import { currencyFormat } from '@/utils/format';
import { lastDayToBuy, totalOf } from '@/utils/packages';
import { statusKeyOf } from '@/utils/paymentStatus';
import { moneyToPay } from '../invoice';
import type { Purchase } from './params';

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

/** What the person has chosen, as it is sold by now. */
export const asSold = (rows: PackageOption[], now?: Package): PackageOption[] =>
  rows.map((row) => {
    const item = now?.package_items?.find(({ id }) => id === row.id);
    // Whole: a special price that has ended is missing there, and the old one must not stay.
    return item ? { ...item, qty: row.qty, check: row.check } : row;
  });

/** A cart that costs something else by now than the person has read, for it may stand open for days. */
export const repriced = (cart: Purchase, now: Package): Purchase | undefined => {
  const package_items = asSold(cart.package_items, now);
  const sumTotal = currencyFormat(totalOf(package_items), 2);
  return sumTotal && sumTotal !== cart.sumTotal ? { ...cart, package_items, sumTotal } : undefined;
};

const statusOf = (order?: PackageOrder): string => statusKeyOf(order?.status) ?? '';

/** The hospital has the money, whatever became of the receipt. */
export const isPaid = (order?: PackageOrder): boolean => ['paid', 'receipt_failed'].includes(statusOf(order));

export const isUnpaid = (order?: PackageOrder): boolean =>
  ['payment_pending', 'payment_failed'].includes(statusOf(order));

/** The attempt to pay has ended without money. */
export const hasFailed = (order?: PackageOrder): boolean =>
  ['payment_failed', 'payment_cancelled'].includes(statusOf(order));
