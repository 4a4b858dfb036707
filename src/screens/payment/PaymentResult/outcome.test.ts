import { outcomeOf } from './outcome';

const invoice = (key: string, receipt_no?: string) => ({ id: 1, payment_status: { key }, receipt_no });
const confirmed = { is_success: 'true', isConfirmed: true };

it.each([
  ['a link claims success', { is_success: 'true' }, invoice('payment_pending'), 'unknown'],
  ['a link claims success, and nobody can be asked', { is_success: 'true' }, undefined, 'unknown'],
  ['a link claims success, and it is so', { is_success: 'true' }, invoice('paid', 'R1'), 'paid'],
  ["the bank's page has ended", { is_success: '' }, invoice('paid', 'R1'), 'paid'],
  ["the bank's page has ended too early", { is_success: '' }, invoice('payment_pending'), 'unknown'],
  ['the payment was declined', { is_success: '' }, invoice('payment_failed'), 'failed'],
  ['the payment failed, but another one worked', { is_success: 'false' }, invoice('paid', 'R1'), 'paid'],
  ['the payment failed', { is_success: 'false' }, undefined, 'failed'],
  ['the time ran out', { is_success: 'false', is_expired: true }, invoice('payment_pending'), 'expired'],
  ['the bill was cancelled', { is_success: 'false' }, invoice('payment_cancelled'), 'cancelled'],
  ['the money came without a receipt', confirmed, invoice('reciept_failed'), 'without receipt'],
  ['the money came before the books show it', confirmed, invoice('payment_pending'), 'without receipt'],
  ['the money came, and the invoice cannot be read', confirmed, undefined, 'paid'],
])('%s', (_case, params, found, outcome) => {
  expect(outcomeOf(params, found)).toBe(outcome);
});
