import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { paymentService } from '@/services/paymentService';
import type { Payment, PaymentOption } from '@/services/types/payment';
import { store } from '@/store';
import { modalError, setModalErrorText } from '@/store/modal';
import { setPayment } from '@/store/payment';
import { usePaymentCheckOut } from './usePaymentCheckOut';

const mockNavigation = { navigate: jest.fn(), replace: jest.fn(), goBack: jest.fn() };
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => mockNavigation }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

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
  const { result, unmount } = renderHook(usePaymentCheckOut, { wrapper });
  await act(async () => result.current.choose(option));
  return { result, unmount, order: () => act(async () => result.current.placeOrder()) };
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const results = () => mockNavigation.replace.mock.calls.map(([, params]) => params);
const token = { text: '{"token":"t1"}', origin: 'https://bank.example' };

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(paymentService, 'GET_PAYMENT_OPTIONS_LIST').mockResolvedValue({ success: true, data: [] });
  check.mockResolvedValue({ success: true, data: {} });
  create.mockResolvedValue(payment());
  status.mockResolvedValue(payment());
  store.dispatch(setPayment({ step_1: { id: 7, total_net_amt: 950 }, step_2: false }));
  store.dispatch(setModalErrorText({ isOpen: false, title: '', description: '' }));
});
afterEach(() => jest.useRealTimers());

it('makes one payment of two presses, and tells when the money has come', async () => {
  const { result } = await checkOut(options.qr);
  await act(async () => {
    result.current.placeOrder();
    result.current.placeOrder();
  });
  expect(create).toHaveBeenCalledTimes(1);
  expect(result.current.step).toBe(2);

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

it('lets the person try again after a failure that has cost nothing', async () => {
  create.mockResolvedValueOnce({ success: false, status: 400 });
  const { result, order } = await checkOut(options.qr);
  await order();
  expect([result.current.step, modalError(store.getState()).isOpen, results()]).toEqual([1, true, []]);
  await order();
  expect(result.current.step).toBe(2);
});

it.each([undefined, 504])('does not say that a card payment has failed after the status %s', async (code) => {
  create.mockResolvedValue({ success: false, status: code });
  const { result } = await checkOut(options.form);
  await act(async () => void (await result.current.handelCreatePayment()));
  expect(results()).toEqual([expect.objectContaining({ is_success: '' })]);
});

it('takes no second card while the bank still charges the first', async () => {
  const { result, order } = await checkOut(options.form);
  await order();
  await act(async () => void (await result.current.handelCreatePayment()));
  await act(async () => result.current.back());
  expect([result.current.step, results()]).toEqual([2, [expect.objectContaining({ is_success: '' })]]);
});

it('shows the same code again to whoever comes back to it, and no second one that could be paid too', async () => {
  create.mockResolvedValue(payment({ qr_image_base64: 'data:image/png;base64,AA==' }));
  const { result, order } = await checkOut(options.qr);
  await order();
  await act(async () => result.current.back());
  await order();
  expect([result.current.step, create.mock.calls.length]).toEqual([2, 1]);
  status.mockResolvedValue(payment({ is_active: false }));
  await pass(4000);
  expect(results()).toEqual([expect.objectContaining({ is_success: 'false' })]);
});

it("leads back to a child's bill and not among the parent's own", async () => {
  create.mockResolvedValue(payment({ redirect_url: 'https://issuer.example/confirm' }));
  const { result, order } = await checkOut(options.page);
  const leave = async () => {
    await act(async () => result.current.back());
    return mockNavigation.navigate.mock.lastCall;
  };
  await order();
  await act(async () => result.current.hearPage(token));
  expect(await leave()).toEqual(['PaymentHistory', { payEnd: true }]);
  await act(async () => store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false, member_id: 501 })));
  expect(await leave()).toEqual(['PaymentDetails', { invoice_id: 7, member_id: 501 }]);
});

it("pays with the token of the bank's card page alone, once", async () => {
  create.mockResolvedValue(payment({ redirect_url: 'https://issuer.example/confirm' }));
  const { result, order } = await checkOut(options.page);
  await order();
  expect(result.current.pageAddress).toContain('Pay 950 THB');
  await act(async () => result.current.hearPage({ ...token, origin: 'https://evil.example' }));
  expect(create).not.toHaveBeenCalled();
  await act(async () => {
    result.current.hearPage(token);
    result.current.hearPage(token);
  });
  await act(async () => result.current.hearPage(token));
  expect(create).toHaveBeenCalledTimes(1);
  expect([result.current.step, result.current.pageAddress]).toEqual([4, 'https://issuer.example/confirm']);
});

it.each([
  ['by itself', 6000],
  ['at once when the person goes back', 0],
])('looks the outcome up after the last page: %s', async (_case, milliseconds) => {
  const { result, order } = await checkOut(options.page);
  await order();
  await act(async () => result.current.followPage('https://hospital.example/Callback'));
  await (milliseconds ? pass(milliseconds) : act(async () => result.current.back()));
  expect(results()).toEqual([expect.objectContaining({ is_success: '' })]);
});

it.each([
  ['that has run out does not disturb', { is_active: false }, 0],
  ['that is paid after all counts', { paid_at: '2026-03-05T10:00:00Z' }, 1],
])('an earlier QR code %s while the person types a card', async (_case, fields, count) => {
  const { result, order } = await checkOut(options.qr);
  await order();
  await act(async () => result.current.back());
  await act(async () => result.current.choose(options.form));
  await order();
  status.mockResolvedValue(payment(fields));
  await pass(4000);
  expect(results()).toHaveLength(count);
});

it("does not call a payment failed while the person is still on the bank's page", async () => {
  create.mockResolvedValue(payment({ redirect_url: 'https://issuer.example/confirm', is_active: false }));
  status.mockResolvedValue(payment({ is_active: false }));
  const { result, order } = await checkOut({ key: 'alipay' });
  await order();
  await pass(9000);
  expect([result.current.step, results()]).toEqual([2, []]);
  await act(async () => result.current.followPage('https://hospital.example/Callback'));
  await pass(3000);
  expect(results()).toEqual([expect.objectContaining({ is_success: 'false' })]);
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
