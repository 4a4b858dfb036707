import { act } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { paymentService } from '@/services/paymentService';
import { forgetSession } from '@/services/session';
import type { Payment, PaymentOption } from '@/services/types/payment';
import { store } from '@/store';
import { NO_DUES, setDues } from '@/store/dues';
import { forgetUser } from '@/store/loaders/forgetUser';
import { modalError, modalResult, resetAllModal } from '@/store/modal';
import { setPayment } from '@/store/payment';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { front } from '@/utils/front';
import { usePaymentResult } from '../PaymentResult/usePaymentResult';
import { usePaymentCheckOut } from './usePaymentCheckOut';

const check = jest.spyOn(paymentService, 'CHECK_INVIOCE_READY_TO_PAY_BY_ID');
const create = jest.spyOn(paymentService, 'CREATE_PAYMENT_BY_INVOICE_ID');
const status = jest.spyOn(paymentService, 'GET_PAYMENT_STATUS_BY_ID');

const options: Record<string, PaymentOption> = {
  qr: { key: 'thai_qr' },
  form: { key: 'credit_card' },
  page: { key: 'credit_card_embedded', endpoint: 'https://bank.example', pkey: 'k1' },
};

const payment = (fields: Partial<Payment> = {}) => ({
  success: true as const,
  data: { id: 88, is_active: true, ...fields },
});

const checkOut = async (option: PaymentOption) => {
  const { result, unmount } = renderScreenHook(usePaymentCheckOut);
  await act(async () => result.current.choose(option));
  return { result, unmount, order: () => act(async () => result.current.placeOrder()) };
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const results = () => moves.filter(([way]) => way === 'replace').map(([, , params]) => params);
const card = { card: { name: 'A', number: '4111111111111111', expmonth: '09', expyear: '2027', cvv: '123' } };
const token = { text: '{"token":"t1"}', origin: 'https://bank.example' };

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await storage.clear();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(paymentService, 'GET_PAYMENT_OPTIONS_LIST').mockResolvedValue({ success: true, data: [] });
  check.mockResolvedValue({ success: true, data: {} });
  create.mockResolvedValue(payment());
  status.mockResolvedValue(payment());
  store.dispatch(setPayment({ step_1: { id: 7, total_from_amt: 1000, total_net_amt: 950 }, step_2: false }));
  store.dispatch(resetAllModal());
  store.dispatch(setDues(NO_DUES));
});
afterEach(() => jest.useRealTimers());

it('makes one payment of two presses, and tells when the money has come', async () => {
  const { result } = await checkOut(options.qr);
  await act(async () => {
    result.current.placeOrder();
    result.current.placeOrder();
  });
  expect(create).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ step: 'paying', total: 950 });

  status.mockResolvedValue(payment({ paid_at: '2026-03-05T10:00:00Z' }));
  await pass(9000);
  expect(results()).toEqual([expect.objectContaining({ is_success: 'true', isConfirmed: true, is_payment: true })]);
});

it('creates nothing for an invoice that can no longer be paid', async () => {
  check.mockResolvedValue({ success: false, status: 400 });
  const { order } = await checkOut(options.qr);
  await order();
  expect(create).not.toHaveBeenCalled();
  expect(results()).toEqual([expect.objectContaining({ is_success: 'false' })]);
});

it.each([
  ['with a status of its own', { status: 400 }],
  ['in an answer that has arrived well', { data: { error_code: 'CARD_DECLINED' } }],
])('lets the person try another card after a refusal %s', async (_case, refusal) => {
  create.mockResolvedValueOnce({ success: false, ...refusal });
  const { result, order } = await checkOut(options.form);
  await order();
  expect(await act(() => result.current.handelCreatePayment(card))).toBe(false);
  expect([result.current.step, modalError(store.getState()).isOpen, results()]).toEqual(['entering', true, []]);
  await act(async () => void (await result.current.handelCreatePayment(card)));
  expect(result.current.step).toBe('waiting');
});

it.each(['qr', 'form', 'page'])('shows a corrected total before it is paid: %s', async (way) => {
  const bill = { id: 7, total_net_amt: 1200 };
  jest.spyOn(paymentService, 'GET_INVOICE_BY_ID').mockResolvedValue({ success: true, data: bill });
  create.mockResolvedValueOnce({ success: false, status: 400, data: { error_code: 'AMOUNT_INVALID' } });
  const { result, order } = await checkOut(options[way]);
  const pay = async () => {
    // The bank's page names the total: after a correction it is opened anew.
    if (result.current.step === 'choosing') await order();
    if (way === 'form') await act(async () => void (await result.current.handelCreatePayment(card)));
    if (way === 'page') await act(async () => result.current.hearPage(token));
  };
  await pay();
  expect(modalError(store.getState()).title).toBe('app.payment.corrected');
  expect(result.current).toMatchObject({ step: way === 'form' ? 'entering' : 'choosing', total: 1200 });
  await pay();
  expect(create.mock.calls.map(([, body]) => body.amount)).toEqual([950, 1200]);
});

it.each([
  ['is lost', { success: false as const }],
  ['is a time-out', { success: false as const, status: 504 }],
  ['holds no payment', { success: true as const, data: null as never }],
])('does not charge a card again, nor call it refused, when the answer %s', async (_case, reply) => {
  create.mockResolvedValue(reply);
  const { result, order } = await checkOut(options.form);
  await order();
  await act(async () => void (await result.current.handelCreatePayment(card)));
  await act(async () => void (await result.current.handelCreatePayment(card)));
  expect(results()).toEqual([expect.objectContaining({ is_success: '' })]);
  expect(create).toHaveBeenCalledTimes(1);
});

it('says so when there is no code to show', async () => {
  create.mockResolvedValueOnce({ success: true, data: null as never });
  const { result, order } = await checkOut(options.qr);
  await order();
  expect([result.current.step, modalError(store.getState()).isOpen, results()]).toEqual(['choosing', true, []]);
});

it('takes no second card while the bank still charges the first', async () => {
  const { result, order } = await checkOut(options.form);
  await order();
  await act(async () => void (await result.current.handelCreatePayment(card)));
  await act(async () => result.current.back());
  expect([result.current.step, results()]).toEqual(['waiting', [expect.objectContaining({ is_success: '' })]]);
});

it('shows the same code again to whoever comes back to it, and no second one that could be paid too', async () => {
  const code = payment({ qr_image_base64: 'data:image/png;base64,AA==' });
  create.mockResolvedValue(code);
  status.mockResolvedValue(code);
  const { result, unmount, order } = await checkOut(options.qr);
  await order();
  await act(async () => result.current.back());
  await order();
  expect([result.current.step, create.mock.calls.length]).toEqual(['paying', 1]);

  // The app may have ended meanwhile.
  unmount();
  const again = await checkOut(options.qr);
  await again.order();
  expect([again.result.current.payment, create.mock.calls.length]).toEqual([code.data, 1]);

  status.mockResolvedValue(payment({ is_active: false }));
  await pass(4000);
  expect(results()).toEqual([expect.objectContaining({ is_success: 'false' })]);
});

it.each([
  ['paid', payment({ paid_at: '2026-03-05T10:00:00Z' }), 'true', 1],
  ['unclear', { success: false as const }, undefined, 1],
  ['void', payment({ is_active: false }), undefined, 2],
])('looks first what became of an earlier code: %s', async (_case, reply, is_success, made) => {
  const { unmount, order } = await checkOut(options.qr);
  await order();
  unmount();
  status.mockResolvedValue(reply);
  await (await checkOut({ key: 'alipay' })).order();
  expect(results().map((params) => params.is_success)).toEqual(is_success ? [is_success] : []);
  expect(create).toHaveBeenCalledTimes(made);
});

it('tells whoever comes back after the app has gone in the middle of a charge to look first', async () => {
  create.mockReturnValueOnce(new Promise(() => undefined));
  const { result, unmount, order } = await checkOut(options.form);
  await order();
  await act(async () => void result.current.handelCreatePayment(card));
  unmount();
  store.dispatch(setDues(NO_DUES));
  await forgetSession();

  const second = await checkOut(options.qr);
  await second.order();
  expect(results()).toEqual([expect.objectContaining({ is_success: '' })]);
  expect(create).toHaveBeenCalledTimes(1);
  second.unmount();
  await pass(20_000);
  // Then it is for the person to decide.
  await (await checkOut(options.qr)).order();
  expect([results(), create.mock.calls.length]).toEqual([[], 2]);
});

it('moves nobody who reads something else meanwhile', async () => {
  const { order } = await checkOut(options.qr);
  await order();
  await blur();
  status.mockResolvedValue(payment({ paid_at: '2026-03-05T10:00:00Z' }));
  await pass(9000);
  expect(results()).toEqual([]);
  await focus();
  expect(results()).toEqual([expect.objectContaining({ is_success: 'true' })]);
});

it.each([
  ['a saved code', options.qr, { paid_at: '2026-03-05T10:00:00Z' }, 'payment.success'],
  ['a code that has run out', options.qr, { is_active: false }, ''],
  ['a card that the bank refuses', options.form, { is_active: false }, 'payment.fail'],
])('tells whoever has left for good what has become of %s', async (_case, option, fields, title) => {
  const { result, unmount, order } = await checkOut(option);
  await order();
  if (option === options.form) await act(async () => void (await result.current.handelCreatePayment(card)));
  front.follow(() => ({ routes: [{ key: 'tabs', name: 'TabStack' }] }));
  unmount();
  status.mockResolvedValue(payment(fields));
  await pass(20_000);
  expect(modalResult(store.getState()).title).toBe(title);
  front.follow(() => undefined);
});

it('charges nobody again who has been told that the bill is paid, though the books still ask for the money', async () => {
  const { unmount, order } = await checkOut(options.qr);
  await order();
  front.follow(() => ({ routes: [{ key: 'tabs', name: 'TabStack' }] }));
  unmount();
  status.mockResolvedValue(payment({ paid_at: '2026-03-05T10:00:00Z' }));
  await pass(20_000);
  expect(modalResult(store.getState()).title).toBe('payment.success');
  front.follow(() => undefined);

  const payAgain = async (option: PaymentOption) => {
    const again = await checkOut(option);
    await again.order();
    if (option === options.form) await act(async () => void (await again.result.current.handelCreatePayment(card)));
    expect(results()).toEqual([expect.objectContaining({ is_success: 'true' })]);
    again.unmount();
  };
  await payAgain(options.form);
  // The app may end meanwhile.
  store.dispatch(setDues(NO_DUES));
  await forgetSession();
  await payAgain(options.page);
  expect(create).toHaveBeenCalledTimes(1);
});

it('makes a new code where the desk has entered money at the wrong bill and taken it back', async () => {
  const { unmount, order } = await checkOut(options.qr);
  await order();
  front.follow(() => ({ routes: [{ key: 'tabs', name: 'TabStack' }] }));
  unmount();
  status.mockResolvedValue(payment({ invoice: { status: { key: 'paid_counter' } } }));
  await pass(20_000);
  expect(modalResult(store.getState()).title).toBe('payment.success');
  front.follow(() => undefined);

  status.mockResolvedValue(payment({ qr_image_base64: 'old code' }));
  await (await checkOut(options.qr)).order();
  expect(create).toHaveBeenCalledTimes(2);
});

it.each([
  [
    'has signed out',
    () =>
      act(async () => {
        await forgetSession();
        store.dispatch(forgetUser());
      }),
  ],
  [
    "has read above the checkout that the bill is paid, where the bank's link had led",
    async () => {
      const paid = { id: 7, payment_status: { key: 'paid' as const }, receipt_no: 'R1' };
      jest.spyOn(paymentService, 'GET_INVOICE_BY_ID').mockResolvedValue({ success: true, data: paid });
      const { result } = renderScreenHook(usePaymentResult, { is_success: 'true', is_payment: true });
      await pass(3000);
      expect(result.current.outcome).toBe('paid');
    },
  ],
])('says nothing of a charge without an answer once the person %s', async (_case, happens) => {
  const { result, unmount, order } = await checkOut(options.form);
  await order();
  await act(async () => void (await result.current.handelCreatePayment(card)));
  await happens();
  front.follow(() => ({ routes: [{ key: 'tabs', name: 'TabStack' }] }));
  unmount();
  await pass(70_000);
  expect(modalResult(store.getState()).title).toBe('');
  front.follow(() => undefined);
});

it.each([
  [undefined, ['backTo', 'PaymentHistory', { payEnd: true }]],
  [501, ['backTo', 'PaymentDetails', { invoice_id: 7, member_id: 501 }]],
])("leads back to a child's bill and not among the parent's own: member %s", async (member_id, place) => {
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false, member_id }));
  create.mockResolvedValue(payment({ redirect_url: 'https://issuer.example/confirm' }));
  const { result, order } = await checkOut(options.page);
  await order();
  await act(async () => result.current.hearPage(token));
  await act(async () => result.current.back());
  expect(moves.at(-1)).toEqual(place);
});

it("pays with the token of the bank's card page alone, once", async () => {
  create.mockResolvedValue(payment({ redirect_url: 'https://issuer.example/confirm' }));
  const { result, order } = await checkOut(options.page);
  await order();
  expect(result.current.page).toContain('Pay 950 THB');
  await act(async () => result.current.hearPage({ ...token, origin: 'https://evil.example' }));
  expect(create).not.toHaveBeenCalled();
  await act(async () => {
    result.current.hearPage(token);
    result.current.hearPage(token);
  });
  await act(async () => result.current.hearPage(token));
  expect(create).toHaveBeenCalledTimes(1);
  expect([result.current.step, result.current.page]).toEqual(['paying', 'https://issuer.example/confirm']);
});

it.each([
  ['by itself', 6000],
  ['at once when the person goes back', 0],
])('looks the outcome up after the last page: %s', async (_case, milliseconds) => {
  const { result, order } = await checkOut(options.page);
  await order();
  await act(async () => result.current.handelState());
  await (milliseconds ? pass(milliseconds) : act(async () => result.current.back()));
  expect(results()).toEqual([expect.objectContaining({ is_success: '' })]);
});

it('learns that the code of one method has been paid while another one is shown', async () => {
  const { result, order } = await checkOut(options.qr);
  await order();
  await act(async () => result.current.back());
  await act(async () => result.current.choose({ key: 'we_chat' }));
  create.mockResolvedValue({ success: true, data: { id: 89, is_active: true } });
  await order();
  status.mockImplementation(async (id) => payment(id === 88 ? { paid_at: '2026-03-05T10:00:00Z' } : {}));
  await pass(3000);
  expect(results()).toEqual([expect.objectContaining({ is_success: 'true' })]);
});
