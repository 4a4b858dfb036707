import type { Language } from '@/constants/languages';
import type { Amount, Invoice, InvoiceChargeItem } from '@/services/types/payment';
import { amountOf } from '@/utils/format';
import { textOf } from '@/utils/textOf';
import { plainMoney } from '../invoice';

/** The columns of a printed receipt. */
export const receiptColumns = [
  { title: 'Description', field: 'name', share: 0.45 },
  { title: 'Qty', field: 'qty', share: 0.1 },
  { title: 'Amt', field: 'charge_amt', share: 0.15 },
  { title: 'Disc', field: 'discount_amt', share: 0.15 },
  { title: 'Net Amt', field: 'net_amt', share: 0.15 },
] as const;

type Field = (typeof receiptColumns)[number]['field'];

export interface ReceiptRow extends Record<Field, string> {
  kind: 'group' | 'item' | 'subtotal' | 'total';
}

const NOTHING = { qty: '', charge_amt: '', discount_amt: '', net_amt: '' };

const amounts = ({ charge_amt, discount_amt, net_amt }: InvoiceChargeItem) => ({
  charge_amt: plainMoney(charge_amt),
  discount_amt: plainMoney(discount_amt),
  net_amt: plainMoney(net_amt),
});

const unlessZero = (amount?: Amount | null): string => (amountOf(amount) === 0 || !amount ? '' : plainMoney(amount));

const count = (qty?: Amount | null): string => (Number(qty) === 0 ? '' : `${qty ?? ''}`);

/** Each group of charges with its items and its subtotal, then the total. */
export const receiptRows = ({ detail }: Pick<Invoice, 'detail'>, language: Language): ReceiptRow[] => {
  const groups = (detail?.detail_desc_list ?? []).flatMap((group): ReceiptRow[] => {
    const isByItem = !!group.is_show_description;
    const items = Array.isArray(group.description) ? group.description : [];
    return [
      { kind: 'group', name: textOf(group, 'name', language) ?? '', ...NOTHING, ...(!isByItem && amounts(group)) },
      ...items.map((item): ReceiptRow => ({
        kind: 'item',
        name: item.name ?? '',
        qty: count(item.qty),
        charge_amt: isByItem ? unlessZero(item.charge_amt) : '',
        discount_amt: isByItem ? unlessZero(item.discount_amt) : '',
        net_amt: isByItem ? unlessZero(item.net_amt) : '',
      })),
      { kind: 'subtotal', name: 'payment.moreDetail.subTotal', ...amounts(group), qty: count(group.qty) },
    ];
  });
  const total = {
    charge_amt: detail?.total_from_amt,
    discount_amt: detail?.total_discount_amt,
    net_amt: detail?.total_net_amt,
  };
  return [...groups, { kind: 'total', name: 'payment.moreDetail.total', qty: '', ...amounts(total) }];
};

/** Of a sign, in parts of the type size. */
const [DIGIT, POINT, EDGE] = [0.57, 0.27, 0.4];
const LEAST_NAME = 0.25;

const widthOf = (amount: string): number =>
  [...amount].reduce((width, sign) => width + (/[., ]/.test(sign) ? POINT : DIGIT), EDGE);

/** No amount may break in two, nor the title of its column: long ones take room from the names, and then the table grows. */
export const columnWidths = (rows: ReceiptRow[], width: number, typeSize: number): number[] => {
  const longest = Math.max(...rows.flatMap((row) => [row.charge_amt, row.discount_amt, row.net_amt].map(widthOf)));
  const [name, count, ...amounts] = receiptColumns.map(({ share }) => share * width);
  const titles = receiptColumns.slice(2).map(({ title }) => widthOf(title));
  const widened = amounts.map((usual, index) => Math.max(usual, Math.max(longest, titles[index]) * typeSize));
  const taken = widened.reduce((sum, one, index) => sum + one - amounts[index], 0);
  return [Math.max(name - taken, LEAST_NAME * width), count, ...widened];
};
