import { act } from '@testing-library/react-native';
import { paymentService } from '@/services/paymentService';
import type { Invoice } from '@/services/types/payment';
import { store } from '@/store';
import { NO_DUES, setDues } from '@/store/dues';
import { resetPayment, setPayment } from '@/store/payment';
import { moves, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { beginKept, tellPayment } from '../tellPayment';
import { usePaymentResult } from './usePaymentResult';

const mockReloadCards = jest.fn();
jest.mock('@/store/loaders/getSmartNavigations', () => ({ getSmartNavigations: () => () => mockReloadCards() }));

const read = jest.spyOn(paymentService, 'GET_INVOICE_BY_ID');
const found = (key: string, receipt_no?: string) => ({
  success: true as const,
  data: { id: 7, payment_status: { key }, receipt_no } as Invoice,
});
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const open = (params: object) => renderScreenHook(usePaymentResult, { is_payment: true, ...params }).result;
const leave = async (result: ReturnType<typeof open>) => {
  await act(async () => result.current.onConfirm());
  return moves;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false, member_id: 501 }));
  store.dispatch(setDues(NO_DUES));
  Event.on('RESET_PAYMENT_HISTORY', () => store.dispatch(resetPayment()));
});
afterEach(() => {
  Event.off('RESET_PAYMENT_HISTORY');
  jest.useRealTimers();
});

it('waits until the hospital has entered the payment, then leads to its summary', async () => {
  read.mockResolvedValueOnce(found('payment_pending')).mockResolvedValue(found('paid', 'R1'));
  const result = open({ is_success: '' });
  await pass(3000);
  expect(result.current.isChecking).toBe(true);
  await pass(3000);
  expect([result.current.isChecking, result.current.outcome]).toEqual([false, 'paid']);
  expect(read.mock.calls).toEqual([
    [7, { member_id: 501 }],
    [7, { member_id: 501 }],
  ]);
  expect(await leave(result)).toEqual([
    ['reset', 'TabStack'],
    ['push', 'PaymentDetails', { isSummary: true, invoice_id: 7, member_id: 501 }],
  ]);
  expect(store.getState().rootReducer.payment.paymentSteps).toEqual({ step_1: false, step_2: false, step_3: false });
});

it.each([
  ['that came in the last moment', { is_expired: true }, found('payment_pending')],
  ['while the invoice cannot be read', {}, { success: false as const }],
])('does not ask for the money again after a payment %s', async (_case, params, first) => {
  read.mockResolvedValueOnce(first).mockResolvedValue(found('paid', 'R1'));
  const result = open({ is_success: 'false', isConfirmed: true, ...params });
  await pass(3000);
  expect(result.current.isChecking).toBe(true);
  await pass(3000);
  expect([result.current.isChecking, result.current.outcome]).toEqual([false, 'paid']);
});

it('says in the end that it does not know', async () => {
  read.mockResolvedValue(found('payment_pending'));
  const result = open({ is_success: '' });
  await pass(60_000);
  expect(read).toHaveBeenCalledTimes(4);
  expect([result.current.isChecking, result.current.outcome]).toEqual([false, 'unknown']);
  mockReloadCards.mockClear();
  expect(await leave(result)).toEqual([['reset', 'TabStack']]);
  expect(mockReloadCards).toHaveBeenCalled();
});

it('takes a link for the bill that waits for its money, not for one that was only looked at since', async () => {
  read.mockResolvedValue(found('paid', 'R1'));
  // A link begins a flow of its own.
  store.dispatch(resetPayment());
  await beginKept({ id: 8 }, { id: 88 });
  tellPayment({ what: 'opened', due: { id: 9 }, screen: 'another' });
  open({ is_success: 'true' });
  await pass(3000);
  expect(read.mock.calls).toEqual([[8, undefined]]);
});

it.each(['true', 'false'])('believes no link (%s), and leads home where no invoice is known', async (is_success) => {
  store.dispatch(resetPayment());
  const result = open({ is_success });
  expect([result.current.isChecking, result.current.outcome]).toEqual([false, 'unknown']);
  expect(read).not.toHaveBeenCalled();
  expect(await leave(result)).toEqual([['reset', 'TabStack']]);
});
