import type { Dayjs } from 'dayjs';
import type { Package, PackageItem } from '@/services/types/package';
import { readDate } from './date';
import { amountOf } from './format';

type Priced = Pick<PackageItem, 'sale_price' | 'regular_price'>;

/** What one costs; nothing when its price can't be read. A sale price of zero means that there is no sale. */
export const unitPrice = ({ sale_price, regular_price }: Priced): number | undefined =>
  amountOf(sale_price) || amountOf(regular_price);

/** Nothing when the price of any row is unknown: part of a sum is a wrong sum. */
export const totalOf = (rows: (Priced & { qty?: number })[]): number | undefined =>
  rows.reduce<number | undefined>((sum, row) => {
    const price = unitPrice(row);
    return sum === undefined || price === undefined ? undefined : sum + price * (row.qty ?? 1);
  }, 0);

/** The server names the first day on which a package can't be bought any more, unless it sells it for one day only. */
export const lastDayToBuy = (offer: Pick<Package, 'purchase_start_date' | 'purchase_end_date'>): Dayjs | null => {
  const [start, end] = [readDate(offer.purchase_start_date), readDate(offer.purchase_end_date)];
  return end && start?.isBefore(end) ? end.subtract(1, 'day') : end;
};
