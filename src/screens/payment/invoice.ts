import type { Language } from '@/constants/languages';
import { methodOf } from '@/constants/paymentMethods';
import { STYLES } from '@/constants/styles';
import { translate } from '@/lang';
import type { Amount, Invoice, InvoiceChargeGroup } from '@/services/types/payment';
import { dateText, dateTimeText, readDate } from '@/utils/date';
import { amountOf, currencyFormat } from '@/utils/format';
import { statusKeyOf } from '@/utils/paymentStatus';
import { namesOf, textOf } from '@/utils/textOf';

const { BLUE, GRAY, GREEN, ORANGE } = STYLES;

/** "1,234.50". Nobody knows how much a missing amount is: it is not nought. */
export const plainMoney = (amount?: Amount | null): string => currencyFormat(amountOf(amount), 2) ?? '-';

/** "฿1,234.50" */
export const money = (amount?: Amount | null): string => {
  const text = plainMoney(amount);
  return text === '-' ? text : `฿${text}`;
};

/** What there is to pay; "-" when there is nothing. */
export const moneyToPay = (amount?: Amount | null): string => (amountOf(amount) ? money(amount) : '-');

const total = (amount?: Amount | null): string => (amount === 0 ? '0.00' : money(amount));

export const patientName = ({ patient_info }: Pick<Invoice, 'patient_info'>, language: Language): string =>
  namesOf(patient_info, language).filter(Boolean).join(' ');

/** An out-patient visit has a visit number, a stay has an admission number. */
export const visitLabel = ({ type }: Pick<Invoice, 'type'>): string => (type === 'opd' ? 'VN : ' : 'AN : ');

/** "VN : O0101-0871" */
export const visitName = (invoice: Pick<Invoice, 'type' | 'vn_an'>): string =>
  invoice.vn_an ? `${visitLabel(invoice)}${invoice.vn_an}` : '';

/** That an earlier try has failed is no verdict on a payment that is under way. */
export const statusNow = <Bill extends Pick<Invoice, 'payment_status'>>(invoice: Bill, isUnderWay: boolean): Bill => {
  if (!isUnderWay || invoice.payment_status?.key !== 'payment_failed') return invoice;
  const name = translate('app.payment.unknown');
  return { ...invoice, payment_status: { key: 'payment_pending', name_th: name, name_en: name } };
};

const lacksReceipt = ({ payment_status, receipt_no }: Invoice): boolean =>
  ['paid', 'receipt_failed'].includes(statusKeyOf(payment_status) ?? '') && !receipt_no;

/** The status in the hospital's words, or whom to ask for the missing receipt. */
export const statusText = (invoice: Invoice, language: Language): string =>
  lacksReceipt(invoice)
    ? translate('payment.receipt_cancelled')
    : (textOf(invoice.payment_status, 'name', language) ?? '');

/** The status for its icon and colour. */
export const displayKey = (invoice: Invoice): string | undefined =>
  lacksReceipt(invoice) ? 'receipt_no_fail' : statusKeyOf(invoice.payment_status);

const COLOURS = new Map<string | undefined, string>([
  ['payment_pending', ORANGE.YELLOW],
  ['paid', GREEN.PERSIAN],
  ['payment_cancelled', ORANGE.YELLOW],
  ['payment_failed', ORANGE.BITTERSWEET],
  ['receipt_no_fail', ORANGE.BITTERSWEET],
  ['receipt_failed', BLUE.CERULEAN],
  ['discount', ORANGE.BITTERSWEET],
  ['total', BLUE.CERULEAN],
]);

export const renderColor = (key?: string): string => COLOURS.get(key) ?? GRAY.DARK_SHADE;

export interface DisplayRow {
  key?: string;
  /** A translation key. */
  name: string;
  value: string;
}

export interface InvoiceDisplay extends Invoice {
  titleList: DisplayRow[];
  userInfomation: DisplayRow[];
  informationResult: InvoiceChargeGroup[];
  totalInformation: DisplayRow[];
}

/** An invoice with the rows that its card shows. */
export const invoiceDisplay = (invoice: Invoice, language: Language): InvoiceDisplay => {
  const { created_at, detail, patient_info, payment, payment_status, receipt_no } = invoice;
  const status = payment_status?.key;
  return {
    ...invoice,
    // Whatever the server says beside it: nobody pays a paid bill again.
    is_can_pay: !!invoice.is_can_pay && !isPaid(invoice),
    titleList: [
      {
        key: status,
        name: 'payment.titleList.status',
        value: statusText(invoice, language),
      },
      {
        name: 'payment.titleList.paymentMethodTitle',
        value: (status !== 'payment_pending' && methodOf(payment?.payment_option_key)?.onBill) || '-',
      },
      { key: 'receipt_no', name: 'payment.titleList.InvoiceNo', value: receipt_no || '-' },
      {
        name: 'payment.titleList.InvoiceDate',
        value: dateTimeText(status === 'paid' ? payment?.paid_at : created_at, language),
      },
    ],
    userInfomation: [
      { name: 'payment.userInformation.patientName', value: patientName(invoice, language) },
      { name: 'payment.userInformation.hn', value: patient_info?.hn ?? '' },
      { name: 'payment.userInformation.date', value: dateText(invoice.visit_date, language) },
      {
        name: 'payment.userInformation.doctorName',
        value: textOf(detail?.doctor, 'name', language) || translate('payment.userInformation.noneDoctor'),
      },
    ],
    informationResult: detail?.detail_desc_list ?? [],
    totalInformation: [
      { name: 'payment.totalInformation.subtotal', value: total(invoice.total_from_amt) },
      { key: 'discount', name: 'payment.totalInformation.discount', value: total(invoice.total_discount_amt) },
      { key: 'total', name: 'payment.totalInformation.total', value: total(invoice.total_net_amt) },
    ],
  };
};

/** When the invoice can no longer be paid online; nothing when the server sets no limit. */
export const payWindowEnd = (createdAt?: string | null, minutes?: number | null): number | undefined => {
  const start = readDate(createdAt);
  return start && typeof minutes === 'number' ? start.add(minutes, 'minute').valueOf() : undefined;
};

/** Whether the hospital has the money, whatever became of the receipt. */
export const isPaid = (invoice?: { payment_status?: { key?: string } | null }): boolean =>
  ['paid', 'paid_counter', 'receipt_failed'].includes(statusKeyOf(invoice?.payment_status) ?? '');

/** Typed into the app, or into the bank's own page. */
export const isCard = (method?: string | null): boolean =>
  ['card form', 'card page'].includes(methodOf(method)?.way ?? '');

/** The name of a way to pay; "-" for one that has none. */
export const methodName = (method?: string | null): string => translate(methodOf(method)?.name) || '-';
