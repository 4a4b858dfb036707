import type { Invoice } from '@/services/types/payment';
import { changeLanguage } from '@/lang';
import { amountOf } from '@/utils/format';
import { displayKey, invoiceDisplay, money, moneyToPay, payWindowEnd, renderColor } from './invoice';

const invoice: Invoice = {
  id: 1,
  created_at: '2026-03-05T09:30:00',
  payment_status: { key: 'payment_pending', name_th: 'รอชำระเงิน', name_en: 'Awaiting payment' },
  payment: { payment_option_key: 'credit_card', paid_at: '2026-03-06T14:05:00' },
  patient_info: { firstname: 'ณัฐพร', lastname: 'ศรีสุวรรณ', firstname_en: 'Nattaporn', lastname_en: 'Srisuwan' },
  total_from_amt: '1,234.5',
  total_discount_amt: 0,
  total_net_amt: '0',
};

const statusOf = (key: string, receipt_no?: string) => {
  const changed: Invoice = { ...invoice, payment_status: { ...invoice.payment_status, key }, receipt_no };
  const [status, method, , date] = invoiceDisplay(changed, 'en').titleList;
  return { status: status.value, colour: renderColor(displayKey(changed)), method: method.value, date: date.value };
};

beforeAll(() => changeLanguage('en'));

it.each([
  [1234.5, '฿1,234.50'],
  ['1,234,567.5', '฿1,234,567.50'],
  [undefined, '-'],
  ['12 THB', '-'],
])('shows the amount %j as %s', (amount, text) => {
  expect(money(amount)).toBe(text);
});

it('says "-" where there is nothing to pay', () => {
  expect([0, '0.00', undefined, 'free', '1,500'].map(moneyToPay)).toEqual(['-', '-', '-', '-', '฿1,500.00']);
  expect(amountOf('3,450.50')).toBe(3450.5);
});

it('adds up the totals of the card', () => {
  const { totalInformation } = invoiceDisplay(invoice, 'en');
  expect(totalInformation.map(({ value }) => value)).toEqual(['฿1,234.50', '0.00', '฿0.00']);
  const unknown = invoiceDisplay({ ...invoice, total_net_amt: undefined }, 'en').totalInformation;
  expect(unknown.at(-1)?.value).toBe('-');
});

it.each([
  ['payment_pending', undefined, 'Awaiting payment', '#FFA840'],
  ['paid', undefined, 'Please contact the financial department', '#F87865'],
  ['paid', 'R-1', 'Awaiting payment', '#00A59B'],
  ['receipt_failed', undefined, 'Please contact the financial department', '#F87865'],
  ['reciept_failed', undefined, 'Please contact the financial department', '#F87865'],
  ['receipt_failed', 'R-1', 'Awaiting payment', '#0265AA'],
  ['reciept_failed', 'R-1', 'Awaiting payment', '#0265AA'],
])('the status %s with the receipt %s reads "%s" in %s', (key, receipt, status, colour) => {
  expect(statusOf(key, receipt)).toMatchObject({ status, colour });
});

it('names the method and the day of a payment only once there is one', () => {
  expect(statusOf('payment_pending')).toMatchObject({ method: '-', date: '05 Mar 2026 09:30' });
  expect(statusOf('paid', 'R-1')).toMatchObject({ method: 'Credit Card', date: '06 Mar 2026 14:05' });
});

it('offers no second payment of a paid bill', () => {
  const canPay = (key: string) =>
    invoiceDisplay({ ...invoice, is_can_pay: true, payment_status: { key } }, 'en').is_can_pay;
  expect(['payment_pending', 'payment_failed', 'paid', 'paid_counter'].map(canPay)).toEqual([true, true, false, false]);
});

it('takes names and Buddhist years in Thai', () => {
  const { titleList, userInfomation } = invoiceDisplay(invoice, 'th');
  expect(titleList[3].value).toBe('05 มี.ค. 2569 09:30');
  expect(userInfomation[0].value).toBe('ณัฐพร ศรีสุวรรณ');
  const patient_info = { ...invoice.patient_info, firstname_en: null, lastname_en: '' };
  expect(invoiceDisplay({ ...invoice, patient_info }, 'en').userInfomation[0].value).toBe('ณัฐพร ศรีสุวรรณ');
});

it('knows no end of the pay window that the server does not set', () => {
  expect(payWindowEnd(invoice.created_at, 60)).toBe(Date.parse('2026-03-05T10:30:00'));
  expect(payWindowEnd(invoice.created_at, undefined)).toBeUndefined();
  expect(payWindowEnd(undefined, 60)).toBeUndefined();
});
