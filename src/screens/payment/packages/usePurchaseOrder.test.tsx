import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { hospitalOf } from '@/screens/shared/appointments/booking';
import { packageService } from '@/services/packageService';
import type { OrderedItem, PackageOrder } from '@/services/types/package';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { NO_DUES, setDues } from '@/store/dues';
import { setCurrentHospital, setHospitalList } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { orderSummary, canStillBePaid } from './summary';
import { usePurchaseOrder } from './usePurchaseOrder';

/** Whoever listens for a return to the app. */
const listeners: ((state: 'active') => void)[] = [];
const listen = jest.spyOn(AppState, 'addEventListener');
const read = jest.spyOn(packageService, 'GET_ORDER_BY_ID');
const cancel = jest.spyOn(packageService, 'DELETE_CANCEL_ORDER_PACKAGE_BY_ID');

const order = (key: string, item: Partial<OrderedItem> = {}, more: Partial<PackageOrder> = {}): PackageOrder => ({
  id: 12,
  status: { key, name_th: 'สถานะ' },
  details: [{ qty: 2, item_info: { id: 4010, sale_price: 0, regular_price: 990, ...item } }],
  ...more,
});

const open = async (found: PackageOrder) => {
  read.mockResolvedValue({ success: true, data: found });
  const { result } = renderScreenHook(usePurchaseOrder, { orderId: 12, patientId: 9, fromHistory: true });
  await act(async () => undefined);
  return result;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  listen.mockImplementation((_, tell) => {
    listeners.push(tell);
    return { remove: jest.fn() };
  });
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(setDues(NO_DUES));
});

const at = (key: string, id: number) => ({ key, group: 'sv' as const, patient: { id } });

it.each([
  ['its own', at('sv2', 9), 'sv2'],
  ['that of its patient, where it names none', undefined, 'sv2'],
  ['none that the app knows', at('sv3', 10), undefined],
])('books the visit of a paid package at no other hospital than %s', async (_, account, key) => {
  store.dispatch(setSteps({}));
  store.dispatch(setHospitalList([at('sv1', 8), at('sv2', 9)]));
  store.dispatch(setCurrentHospital(at('sv1', 8)));
  const result = await open(order('paid', {}, { account }));
  act(() => result.current.navigationAppointmentAfterBoughtPackage());
  expect(hospitalOf(getSteps(store.getState()))?.key).toBe(key);
  expect(moves).toHaveLength(key ? 1 : 0);
});

it.each([
  [{ id: 5, name_th: 'คลินิกหัวใจ' }, 'AppointmentStep7'],
  [null, 'AppointmentStep5'],
])('books the visit of a paid package at its clinic %p', async (clinic, step) => {
  store.dispatch(setHospitalList([at('sv2', 9)]));
  store.dispatch(setSteps({ item_5: { id: 1 }, selectMember: { id: 501 }, contract_company_id: 3 }));
  const result = await open(order('paid', { clinic }));
  act(() => result.current.navigationAppointmentAfterBoughtPackage());
  expect(moves).toContainEqual(['navigate', step]);
  const booking = getSteps(store.getState());
  expect(booking).toMatchObject({ item_1: 'appointment-me', item_4: 'SELFPAY', order_package_id: 12 });
  // Nothing of an earlier booking: it may have been for somebody else.
  expect([booking.item_5, booking.selectMember, booking.contract_company_id]).toEqual([
    clinic ?? undefined,
    undefined,
    undefined,
  ]);
});

it.each([
  [undefined, '1,980.00'],
  ['1,800.5', '1,800.50'],
])('with the total %p asks for %p when it is paid again', async (total_price, sumTotal) => {
  const result = await open(order('payment_pending', {}, { total_price }));
  act(() => result.current.rePay());
  const [, , { itemSelected }] = moves[0];
  expect(itemSelected).toMatchObject({ id: 12, sumTotal, is_repay: true, patientId: 9 });
  expect(itemSelected.package_items).toMatchObject([{ id: 4010, qty: 2 }]);
});

it('shows how an order stands that could not be cancelled', async () => {
  const result = await open(order('payment_pending'));
  cancel.mockResolvedValue({ success: false, status: 400 });
  read.mockResolvedValue({ success: true, data: order('paid') });
  await act(() => result.current.handleCancelOrder());
  expect(moves).toEqual([]);
  expect(result.current.order?.status?.key).toBe('paid');
  cancel.mockResolvedValue({ success: true, data: {} });
  await act(() => result.current.handleCancelOrder());
  expect(cancel).toHaveBeenCalledTimes(1);

  store.dispatch(setDues(NO_DUES));
  const other = await open(order('payment_pending'));
  await act(() => other.current.handleCancelOrder());
  expect(moves).toContainEqual(['navigate', 'HistoryPackage', { cancelled: 12 }]);
});

it('stays paid when an older answer comes late, and sees at once what was paid in another app', async () => {
  const result = await open(order('payment_pending'));
  read.mockResolvedValue({ success: true, data: order('paid') });
  await act(async () => listeners.forEach((tell) => tell('active')));
  expect(result.current.order?.status?.key).toBe('paid');
  read.mockResolvedValue({ success: true, data: order('payment_pending') });
  await act(() => result.current.retry());
  expect(result.current.order?.status?.key).toBe('paid');
});

it.each([
  ['payment_pending', '2026-03-10', true],
  ['payment_failed', '2026-03-10', true],
  ['payment_pending', '2026-03-01', false],
  ['payment_pending', '2026-03-05', false],
  ['payment_pending', undefined, false],
  ['payment_cancelled', '2026-03-10', false],
  ['paid', '2026-03-10', false],
])('an order with "%s" and a sale until %p can be paid: %p', (key, purchase_end_date, expected) => {
  const now = Date.parse('2026-03-05T12:00:00');
  expect(canStillBePaid(order(key, { package: { purchase_end_date } }), now)).toBe(expected);
});

it('lets a package that is sold for one day be paid until that day is over', () => {
  const day = '2026-03-05';
  const canPayAt = (time: string) =>
    [
      order('payment_pending', { package: { purchase_start_date: day, purchase_end_date: day } }),
      order('payment_pending', { package: { purchase_end_date: day } }, { created_at: `${day}T08:00:00` }),
    ].map((one) => canStillBePaid(one, Date.parse(time)));
  expect(canPayAt('2026-03-05T23:30:00')).toEqual([true, true]);
  expect(canPayAt('2026-03-06T00:00:00')).toEqual([false, false]);
});

it('sums up an order that lacks almost everything', () => {
  const rows = orderSummary({ id: 12, details: [{}] }, 'th');
  expect(rows.purchase.map(({ value }) => value)).toEqual(['', '', '', '-']);
  expect(rows.user.map(({ value }) => value)).toEqual(['', '-']);
  expect(rows.orders).toEqual([{ label: '-', quantity: 1 }]);
});
