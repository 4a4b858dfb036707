import { outcomeOf } from './outcome';

const invoice = (key: string, receipt_no?: string) => ({ id: 1, payment_status: { key }, receipt_no });
const confirmed = { is_success: 'true', isConfirmed: true };
const failed = { is_success: 'false', isConfirmed: true };

it.each([
  ['a link claims success', { is_success: 'true' }, invoice('payment_pending'), 'unknown'],
  ['a link claims success, and nobody can be asked', { is_success: 'true' }, undefined, 'unknown'],
  ['a link claims success, and it is so', { is_success: 'true' }, invoice('paid', 'R1'), 'paid'],
  [
    'a link claims a failure while the money is on its way',
    { is_success: 'false' },
    invoice('payment_pending'),
    'unknown',
  ],
  ['a link claims a failure, and nobody can be asked', { is_success: 'false' }, undefined, 'unknown'],
  ['a link claims a failure, and it is so', { is_success: 'false' }, invoice('payment_failed'), 'failed'],
  ["the bank's page has ended", { is_success: '' }, invoice('paid', 'R1'), 'paid'],
  ["the bank's page has ended too early", { is_success: '' }, invoice('payment_pending'), 'unknown'],
  ['an earlier payment was declined', { is_success: '' }, invoice('payment_failed'), 'unknown'],
  ['the payment failed, but another one worked', failed, invoice('paid', 'R1'), 'paid'],
  ['the payment failed', failed, undefined, 'failed'],
  ['the time ran out', { ...failed, is_expired: true }, invoice('payment_pending'), 'expired'],
  ['the bill was cancelled', failed, invoice('payment_cancelled'), 'cancelled'],
  ['the money came without a receipt', confirmed, invoice('reciept_failed'), 'without receipt'],
  ['the money came before the books show it', confirmed, invoice('payment_pending'), 'without receipt'],
  ['the money came, and the invoice cannot be read', confirmed, undefined, 'paid'],
])('%s', (_case, params, found, outcome) => {
  expect(outcomeOf(params, found)).toBe(outcome);
});
