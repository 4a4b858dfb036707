import { act, renderHook } from '@testing-library/react-native';
import { paymentService } from '@/services/paymentService';
import type { Payment } from '@/services/types/payment';
import type { CheckOut } from './checkOut';
import { useExpiredTokenChecker } from './useExpiredTokenChecker';

const PAID = '2026-03-05T10:00:00Z';
const PAYMENTS: Payment[] = [{ id: 1 }];

it('asks every three seconds until there is an answer, and never over the list of methods', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const ask = jest.spyOn(paymentService, 'GET_PAYMENT_STATUS_BY_ID').mockResolvedValue({ success: false, status: 500 });
  const tell = jest.fn();
  const { rerender, unmount } = renderHook(
    ({ step }: Pick<CheckOut, 'step'>) => useExpiredTokenChecker(PAYMENTS, step, tell),
    { initialProps: { step: 'choosing' } },
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

  await pass(9000);
  expect(ask).not.toHaveBeenCalled();
  rerender({ step: 'paying' });
  await pass(6000);
  expect(ask).toHaveBeenCalledTimes(2);
  ask.mockResolvedValue({ success: true, data: null as never });
  await pass(3000);
  expect(tell).not.toHaveBeenCalled();

  ask.mockResolvedValue({ success: true, data: { id: 1, is_active: true, paid_at: PAID } });
  await pass(3000);
  expect(tell.mock.calls).toEqual([[1, PAID]]);
  unmount();
  await pass(6000);
  expect(ask).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
