import { act, renderHook } from '@testing-library/react-native';
import { paymentService } from '@/services/paymentService';
import type { Payment } from '@/services/types/payment';
import { resultOf, useExpiredTokenChecker } from './useExpiredTokenChecker';

const PAID = '2026-03-05T10:00:00Z';
const [PAST, FUTURE] = ['2001-01-01T00:00:00Z', '2999-01-01T00:00:00Z'];

it.each<[Partial<Payment>, string | undefined]>([
  [{ is_active: true, expired_at: FUTURE }, undefined],
  [{ is_active: true }, undefined],
  [{ is_active: true, expired_at: PAST }, 'expired'],
  [{ is_active: true, expired_at: PAST, paid_at: PAID }, PAID],
  [{ is_active: true, expired_at: FUTURE, paid_at: PAID }, PAID],
  [{ is_active: false, paid_at: PAID }, 'error'],
  [{ is_active: true, error_code: 'DECLINED' }, 'error'],
  [{}, 'error'],
])('a payment that reads %j is %s', (payment, result) => {
  expect(resultOf({ id: 1, ...payment })).toBe(result);
});

it('asks every three seconds until there is an answer, and never over the list of methods', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const ask = jest.spyOn(paymentService, 'GET_PAYMENT_STATUS_BY_ID').mockResolvedValue({ success: false, status: 500 });
  const { result, rerender } = renderHook(({ step }: { step: number }) => useExpiredTokenChecker(1, step), {
    initialProps: { step: 1 },
  });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

  await pass(9000);
  expect(ask).not.toHaveBeenCalled();
  rerender({ step: 2 });
  await pass(6000);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current).toBeUndefined();

  ask.mockResolvedValue({ success: true, data: { id: 1, is_active: true, paid_at: PAID } });
  await pass(3000);
  await pass(6000);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(result.current).toBe(PAID);
  jest.useRealTimers();
});
