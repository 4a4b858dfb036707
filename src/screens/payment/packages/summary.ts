import type { Language } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { translate } from '@/lang';
import type { PackageOrder } from '@/services/types/package';
import { dateText, dateTimeText, readDate } from '@/utils/date';
import { statusKeyOf } from '@/utils/paymentStatus';
import { serverNow } from '@/utils/serverTime';
import { textOf } from '@/utils/textOf';
import type { DisplayRow } from '../invoice';
import { isUnpaid } from './shop';

const { BLUE, GRAY, ORANGE } = STYLES;

export const renderColor = (status?: string): string => {
  if (status === 'payment_pending') return ORANGE.YELLOW;
  const isKnown = ['paid', 'payment_cancelled', 'payment_failed', 'receipt_failed'].includes(status ?? '');
  return isKnown ? BLUE.CERULEAN : GRAY.DARK_SHADE;
};

export interface OrderSummary {
  purchase: DisplayRow[];
  user: DisplayRow[];
  orders: { label: string; quantity: number }[];
}

/** An order in the rows that its summary shows. */
export const orderSummary = (order: PackageOrder, language: Language): OrderSummary => {
  const { firstname, lastname } = order.user?.profile ?? {};
  const lines = order.details ?? [];
  const lastDay = lines[0]?.item_info?.use_end_at;
  const status = textOf(order.status, 'name', language) ?? '';
  return {
    purchase: [
      { key: statusKeyOf(order.status), name: 'myPackage.statusOrder', value: status },
      { name: 'myhealth.orderIdPackage', value: order.order_id ?? '' },
      // An order names no method of its own.
      { name: 'payment.titleList.paymentMethodTitle', value: status },
      { name: 'payment.titleList.dateTime', value: dateTimeText(order.paid_at, language) },
    ],
    user: [
      { name: 'payment.userInformation.patientName', value: [firstname, lastname].filter(Boolean).join(' ') },
      {
        name: 'payment.validUnit',
        value: readDate(lastDay)
          ? translate('payment.titleList.untilDate', { date: dateText(lastDay, language) })
          : '-',
      },
    ],
    orders: lines.map(({ qty, item_info }) => ({
      // "One visit" says little without the package.
      label:
        [textOf(item_info?.package, 'title', language), textOf(item_info, 'title', language)]
          .filter(Boolean)
          .join(' – ') || '-',
      quantity: qty ?? 1,
    })),
  };
};

/** The package is still on sale, and the order waits for its money. */
export const canStillBePaid = (order: PackageOrder, now = serverNow()): boolean => {
  const { purchase_start_date, purchase_end_date } = order.details?.[0]?.item_info?.package ?? {};
  const end = readDate(purchase_end_date);
  if (!end || !isUnpaid(order)) return false;
  // What is sold for one day only is sold until that day is over.
  const isOneDay = [purchase_start_date, order.created_at].some((date) => readDate(date)?.isSame(end, 'day'));
  return (isOneDay ? end.endOf('day') : end).valueOf() > now;
};
