import type { Payment } from '@/services/types/payment';
import { hearServerTime } from '@/utils/serverTime';
import { resultOf } from './result';

const PAID = '2026-03-05T10:00:00Z';
const [PAST, FUTURE] = ['2001-01-01T00:00:00Z', '2999-01-01T00:00:00Z'];

it.each<[Partial<Payment>, string | undefined]>([
  [{ is_active: true, expired_at: FUTURE }, undefined],
  [{ is_active: true }, undefined],
  [{ is_active: true, expired_at: PAST }, 'expired'],
  [{ is_active: true, expired_at: PAST, paid_at: PAID }, 'paid'],
  [{ is_active: true, expired_at: FUTURE, paid_at: PAID }, 'paid'],
  [{ is_active: true, expired_at: FUTURE, invoice: { status: { key: 'paid_counter' } } }, 'paid'],
  [{ is_active: true, expired_at: FUTURE, invoice: { status: { key: 'payment_pending' } } }, undefined],
  [{ is_active: true, expired_at: FUTURE, paid_at: '0000-00-00 00:00:00' }, undefined],
  [{ is_active: false, paid_at: PAID }, 'error'],
  [{ is_active: true, error_code: 'DECLINED' }, 'error'],
  [{}, 'error'],
])('a payment that reads %j is %s', (payment, result) => {
  expect(resultOf({ id: 1, ...payment })).toBe(result);
});

it('runs out by the clock of the server, not of the phone', () => {
  hearServerTime('1999-12-31T00:00:00Z');
  expect(resultOf({ id: 1, is_active: true, expired_at: PAST })).toBeUndefined();
});
