import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { paymentService } from '@/services/paymentService';
import type { Invoice, ReceiptRequest } from '@/services/types/payment';
import { store } from '@/store';
import { paymentState, setPayment } from '@/store/payment';
import { setHospitalList } from '@/store/userHospitals';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { tellPayment } from '../tellPayment';
import { remainingTime } from './remainingTime';
import { usePaymentDetails } from './usePaymentDetails';

const mockReloadCards = jest.fn();
jest.mock('@/store/loaders/getSmartNavigations', () => ({ getSmartNavigations: () => () => mockReloadCards() }));

const read = jest.spyOn(paymentService, 'GET_INVOICE_BY_ID');
const receipt = jest.spyOn(paymentService, 'GET_MY_CURRENT_INVOICE_REQUEST');

const answerWith = (fields: Partial<Invoice> = {}) =>
  read.mockImplementation(async (id) => ({
    success: true,
    data: { id, created_at: new Date().toISOString(), payment_countdown_minute: 60, ...fields },
  }));

const open = async (params: object) => {
  const hook = renderScreenHook(usePaymentDetails, params);
  await act(async () => undefined);
  return hook;
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  answerWith();
  receipt.mockResolvedValue({ success: true, data: {} });
  store.dispatch(setPayment({ step_1: { id: 1 }, step_2: { language: 'en' }, member_id: 501 }));
});

it('takes the invoice along, and never the member of an earlier one', async () => {
  const { result } = await open({ invoice_id: 7 });
  act(() => result.current.payNow());
  expect(paymentState(store.getState())).toMatchObject({ step_1: { id: 7 }, step_2: { language: 'en' } });
  expect(paymentState(store.getState()).member_id).toBeUndefined();
  expect(moves).toContainEqual(['navigate', 'PaymentMoreDetails', { isEtax: false }]);
});

it('asks once for a bill that waits for its money, and again when the person comes back from the bank', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  answerWith({ payment_status: { key: 'payment_pending' } });
  await open({ invoice_id: 7 });
  expect(read).toHaveBeenCalledTimes(1);
  await act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(read).toHaveBeenCalledTimes(2);
});

it.each([
  ['sv1', false],
  ['sv2', true],
])('a bill of %s has an electronic receipt if that hospital writes any: %s', async (key, isEtax) => {
  store.dispatch(
    setHospitalList([
      { key: 'sv1', group: 'sv', patient: { id: 1 } },
      { key: 'sv2', group: 'sv', patient: { id: 2, has_etax: true } },
    ]),
  );
  answerWith({ account: { key, group: 'sv' } });
  expect((await open({ invoice_id: 7 })).result.current.isEtax).toBe(isEtax);
});

it('leaves no card on the home screen that still asks for the money', async () => {
  const { result } = await open({ invoice_id: 7, isSummary: true });
  act(() => result.current.goHome());
  expect(moves).toContainEqual(['reset', 'TabStack']);
  expect(mockReloadCards).toHaveBeenCalled();
});

it('sees that an awaited bill has been paid in another app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  answerWith({ payment_status: { key: 'payment_pending' }, is_can_pay: true });
  const { result } = await open({ invoice_id: 7 });
  answerWith({ payment_status: { key: 'paid' } });
  await act(async () => listen.mock.lastCall![1]('active'));
  expect(result.current.step_1).toMatchObject({ payment_status: { key: 'paid' }, is_can_pay: false });
});

it('stays in sight for whoever has only looked at it, and not for whoever has begun to pay', async () => {
  const { result } = await open({ invoice_id: 7 });
  read.mockReturnValue(new Promise(() => undefined));
  const comeBack = async () => {
    await blur();
    await focus();
    return result.current.isLoading;
  };
  expect(await comeBack()).toBe(false);
  tellPayment({ what: 'opened', due: { id: 7 }, screen: 'checkout' });
  expect(await comeBack()).toBe(true);
});

it('shows how an earlier payment has failed only until the next one is under way', async () => {
  answerWith({ payment_status: { key: 'payment_failed', name_en: 'Payment failed' } });
  const { result } = await open({ invoice_id: 9 });
  const status = () => result.current.step_1?.titleList[0].value;
  expect(status()).toBe('Payment failed');
  const begin = (id: string, isCharged: boolean) =>
    act(() => tellPayment({ what: 'begun', due: { id: 9 }, payment: { id, isCharged }, at: Date.now() }));
  // Nobody has paid that code yet.
  begin('code', false);
  expect(status()).toBe('Payment failed');
  begin('p', true);
  expect(status()).toBe('ยังไม่ได้รับผลการชำระเงิน');
  act(() => tellPayment({ what: 'refused', id: 9, payment: 'p' }));
  expect(status()).toBe('Payment failed');
  // The answer to a charge gets lost, and the person has read that nobody knows.
  act(() => tellPayment({ what: 'showing', due: { id: 9 }, screen: 'result', claim: { is_success: '' } }));
  act(() => tellPayment({ what: 'left', id: 9, screen: 'result' }));
  expect(status()).toBe('ยังไม่ได้รับผลการชำระเงิน');
  // An hour later, what the hospital says is about that charge.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await focus();
  expect(status()).toBe('Payment failed');
  clock.mockRestore();
});

it('does not start a payment after its time', async () => {
  answerWith({ created_at: '2020-01-01T00:00:00Z' });
  const { result } = await open({ invoice_id: 7 });
  act(() => result.current.payNow());
  expect(moves).toEqual([]);
  expect(paymentState(store.getState()).step_1).toEqual({ id: 1 });
});

it('leaves an invoice without a time limit to the server', async () => {
  answerWith({ created_at: '2020-01-01T00:00:00Z', payment_countdown_minute: null });
  const { result } = await open({ invoice_id: 7 });
  act(() => result.current.payNow());
  expect(moves).toHaveLength(1);
});

it('shows the invoice of a message that comes while another one is open', async () => {
  const { result, reopen } = await open({ invoice_id: 7 });
  expect(result.current.canRequestPaperReceipt).toBe(true);
  receipt.mockResolvedValue({ success: false });
  await reopen({ invoice_id: 8, member_id: 501 });
  expect(read).toHaveBeenLastCalledWith(8, { member_id: 501 });
  expect(result.current.step_1?.id).toBe(8);
  // What became of the other one's receipt says nothing about this one.
  expect(result.current.canRequestPaperReceipt).toBe(false);
});

it.each<[ReceiptRequest, boolean]>([
  [{}, true],
  [{ allocate_at: '2026-03-01' }, false],
  [{ allocate_at: '2026-03-01', success_at: '2026-03-02' }, true],
  [{ allocate_at: '2026-03-01', cancelled_at: '2026-03-02' }, true],
])('with the receipt request %j another paper receipt may be asked for: %s', async (request, may) => {
  receipt.mockResolvedValue({ success: true, data: request });
  const { result } = await open({ invoice_id: 7 });
  expect(result.current.canRequestPaperReceipt).toBe(may);
});

it('counts the time that is left', () => {
  expect(remainingTime(3_930_000, 'en')).toBe('1Hours 5Minutes 30Seconds');
  expect(remainingTime(90_000_500, 'th')).toBe('25ชั่วโมง 0นาที 0วินาที');
});
