import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage';
import { packageService } from '@/services/packageService';
import { paymentService } from '@/services/paymentService';
import { forgetSession } from '@/services/session';
import type { PackageOrder } from '@/services/types/package';
import { store } from '@/store';
import { NO_DUES, setDues } from '@/store/dues';
import { modalError, setModalErrorText } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { tellPayment } from '../tellPayment';
import { useMyCartCheckout } from './useMyCartCheckout';

const checkout = jest.spyOn(packageService, 'CHECKOUT_PACKAGE');
const repay = jest.spyOn(packageService, 'PATCH_CHECKOUT_PACKAGE');
const listen = jest.spyOn(AppState, 'addEventListener');
const read = jest.spyOn(packageService, 'GET_ORDER_BY_ID');
const list = jest.spyOn(packageService, 'GET_HISTORY_PACKAGES');
const offer = jest.spyOn(packageService, 'GET_PACKAGE_BY_ID');

const order = (key: string): PackageOrder => ({ id: 12, status: { key } });
const answer = (key: string) => ({ success: true as const, data: order(key) });
const PAGE = { success: true as const, data: { id: 12, redirect_url: 'https://pay.example/12' } };

const purchase = { id: 401, sumTotal: '980.00', package_items: [{ id: 4010, qty: 2 }], patientId: 9 };

const open = async (change = {}) => {
  const { result } = renderScreenHook(useMyCartCheckout, { itemSelected: { ...purchase, ...change } });
  await act(async () => undefined);
  const buy = async () => {
    await act(async () => result.current.choose({ key: 'thai_qr' }));
    await act(async () => void result.current.postCheckOutPackage());
  };
  const pay = async () => {
    await buy();
    await act(async () => result.current.hearPage());
  };
  return { result, buy, pay };
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(async () => {
  await storage.clear();
  await forgetSession();
  jest.useFakeTimers();
  jest.resetAllMocks();
  listen.mockReturnValue({ remove: jest.fn() });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(paymentService, 'GET_PAYMENT_OPTIONS_LIST').mockResolvedValue({ success: true, data: [] });
  checkout.mockResolvedValue(PAGE);
  repay.mockResolvedValue(PAGE);
  read.mockResolvedValue(answer('payment_pending'));
  list.mockResolvedValue({ success: false });
  offer.mockResolvedValue({ success: false });
  store.dispatch(setModalErrorText({ isOpen: false, title: '', description: '' }));
  store.dispatch(setDues(NO_DUES));
});
afterEach(() => jest.useRealTimers());

it('makes one order of two presses and opens the page on which it is paid', async () => {
  const { result } = await open();
  await act(async () => result.current.choose({ key: 'thai_qr' }));
  await act(async () => {
    void result.current.postCheckOutPackage();
    void result.current.postCheckOutPackage();
  });
  expect(checkout.mock.calls).toEqual([[9, { payment_option_key: 'thai_qr', packages: [{ item_id: 4010, qty: 2 }] }]]);
  expect(result.current).toMatchObject({ pageAddress: 'https://pay.example/12', canBuy: false });
});

it('orders nothing before the person has read what the cart costs by now', async () => {
  const sell = (sale_price: number) =>
    offer.mockResolvedValue({ success: true, data: { id: 401, package_items: [{ id: 4010, sale_price }] } });
  sell(550);
  await (await open()).buy();
  expect(checkout).not.toHaveBeenCalled();
  expect(moves).toMatchObject([['replace', 'MyCartCheckout', { itemSelected: { sumTotal: '1,100.00' } }]]);
  expect(modalError(store.getState())).toMatchObject({ isOpen: true, title: 'app.payment.corrected' });
  sell(490);
  await (await open()).buy();
  expect(checkout).toHaveBeenCalledTimes(1);
});

it('knows that a special price has ended, which the hospital then leaves out', async () => {
  offer.mockResolvedValue({ success: true, data: { id: 401, package_items: [{ id: 4010, regular_price: 550 }] } });
  await (await open({ package_items: [{ id: 4010, qty: 2, sale_price: 490, regular_price: 550 }] })).buy();
  expect(checkout).not.toHaveBeenCalled();
  expect(moves).toMatchObject([['replace', 'MyCartCheckout', { itemSelected: { sumTotal: '1,100.00' } }]]);
});

it('waits for the money through lost connections, and then leaves nothing behind that could be paid again', async () => {
  const { pay } = await open();
  await pay();
  read.mockResolvedValueOnce({ success: false });
  await pass(4500);
  await pass(4500);
  expect(moves).toEqual([]);
  read.mockResolvedValue(answer('paid'));
  await pass(13_500);
  expect(read).toHaveBeenCalledTimes(3);
  expect(moves).toEqual([
    ['reset', 'PurchaseOrder', expect.objectContaining({ orderId: 12, patientId: 9, detailsOrderItem: order('paid') })],
  ]);
});

it('looks after the order even when the page says nothing', async () => {
  const { buy } = await open();
  await buy();
  read.mockResolvedValue(answer('receipt_failed'));
  await pass(12_000);
  await pass(4500);
  expect(moves).toHaveLength(1);
});

it.each([
  ['payment_failed', 1, 1],
  ['payment_cancelled', 2, 0],
])('after "%s" there are %i orders and %i repeated payments', async (key, orders, repeated) => {
  const { pay, buy } = await open();
  await pay();
  read.mockResolvedValue(answer(key));
  await pass(4500);
  expect(moves).toEqual([['navigate', 'ResultCheckoutCart', { type: 'error' }]]);
  await buy();
  expect([checkout.mock.calls.length, repay.mock.calls.length]).toEqual([orders, repeated]);
  expect(moves).toHaveLength(1);
});

it('asks for no second payment when the money of the first has come since', async () => {
  const { buy } = await open({ id: 12, is_repay: true });
  read.mockResolvedValue(answer('paid'));
  await buy();
  expect(repay).not.toHaveBeenCalled();
  expect(moves).toContainEqual(['reset', 'PurchaseOrder', expect.objectContaining({ orderId: 12 })]);
});

it('pays the order that it has made when the first answer named no page', async () => {
  checkout.mockResolvedValue({ success: true, data: { id: 12 } });
  repay.mockResolvedValueOnce({ success: true, data: { id: 12 } });
  const { result, buy } = await open();
  await buy();
  expect(result.current.pageAddress).toBe('');
  expect(modalError(store.getState())).toMatchObject({ isOpen: true, title: 'common.error.exception' });
  await buy();
  expect(checkout).toHaveBeenCalledTimes(1);
  expect(repay).toHaveBeenLastCalledWith(9, 12, expect.objectContaining({ is_repay: true }));
  expect(result.current.pageAddress).toBe('https://pay.example/12');
});

it.each([
  [
    { status: 400, data: { error_code: 'PATIENT_INFORMATION_IS_EMPTY' } },
    'กรุณากรอกอีเมลล์เพื่อการใช้งาน',
    [['navigate', 'ProfileEdit', { type: 'email' }]],
  ],
  [{ status: 400 }, 'common.error.exception', []],
  [{ status: 500 }, 'app.unsure.ordered', []],
])('tells the failure %p, and leads to what is missing', async (failure, title, places) => {
  checkout.mockResolvedValue({ success: false, ...failure });
  const { buy } = await open();
  await buy();
  const { isGoBack, ...told } = modalError(store.getState());
  expect(told).toMatchObject({ isOpen: true, title });
  isGoBack?.();
  expect(moves).toEqual(places);
});

const bought = (id: number, more: Partial<PackageOrder> = {}): PackageOrder => ({
  ...order('payment_pending'),
  id,
  patient: { id: 9 },
  details: [{ qty: 2, item_info: { id: 4010 } }],
  ...more,
});

it.each([
  ['there', [bought(11, { expired_at: '2020-01-01' }), bought(10, { details: [{ qty: 1 }] }), bought(12)], 1, [12]],
  ['not there', [bought(11, { status: { key: 'paid' } }), bought(10, { patient: { id: 8 } })], 2, []],
])('looks for an order whose answer got lost, and finds it %s', async (_found, orders, made, repaid) => {
  checkout.mockResolvedValueOnce({ success: false });
  await (await open()).buy();
  // Nothing is ordered before that is known, even on another way to the same cart.
  const { result, buy } = await open();
  await buy();
  expect(checkout).toHaveBeenCalledTimes(1);
  list.mockResolvedValue({ success: true, data: orders });
  await buy();
  expect(checkout).toHaveBeenCalledTimes(made);
  expect(repay.mock.calls.map(([, id]) => id)).toEqual(repaid);
  expect(result.current.pageAddress).toBe('https://pay.example/12');
});

it.each<[string, () => unknown, object?]>([
  ['paid', () => tellPayment({ what: 'answered', id: 'order 12', payment: 12, result: 'paid' })],
  [
    'cancelled, and the hospital has kept no record',
    () => read.mockResolvedValue({ success: false, status: 404, data: { error_code: 'ORDER_NOT_FOUND' } }),
  ],
  ['no longer what the cart costs', () => undefined, { sumTotal: '880.00' }],
])('makes one order of a cart to which the person returns, until that is %s', async (_case, happens, change = {}) => {
  await (await open()).buy();
  await (await open()).buy();
  expect([checkout.mock.calls.length, repay.mock.calls.length]).toEqual([1, 1]);
  await act(async () => happens());
  await (await open(change)).buy();
  expect(checkout).toHaveBeenCalledTimes(2);
});

it('shows what has become of the order when the person leaves the page', async () => {
  const { result, buy } = await open();
  await buy();
  act(() => result.current.leavePage());
  expect(moves).toContainEqual(['pop', 2]);
  expect(moves).toContainEqual(['navigate', 'PurchaseOrder', expect.objectContaining({ orderId: 12 })]);
});
