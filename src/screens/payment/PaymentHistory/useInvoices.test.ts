import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { paymentService } from '@/services/paymentService';
import type { Invoice } from '@/services/types/payment';
import { blur, focus, moves, renderScreenHook } from '@/testing/screen';
import { useInvoices } from './useInvoices';

const listen = jest.spyOn(AppState, 'addEventListener');
const own = jest.spyOn(paymentService, 'GET_INVOICE_LIST');
const members = jest.spyOn(paymentService, 'GET_PATIENTS_INVOICE_LIST');

const returnTo = async () => {
  await blur();
  await focus();
};

const bill = (id: number, created_at: string, key = 'payment_pending'): Invoice => ({
  id,
  created_at,
  payment_status: { key },
});
const page = (current_page: number, data: Invoice[], last_page = 3) => ({
  success: true as const,
  data,
  page: { current_page, last_page, per_page: 10, to: 0, total: 25 },
});

const open = async (params = {}) => {
  const { result } = renderScreenHook(useInvoices, params);
  await act(async () => undefined);
  return result;
};
const ids = (result: Awaited<ReturnType<typeof open>>) => result.current.list.items?.map(({ id }) => id);

beforeEach(() => {
  jest.resetAllMocks();
  listen.mockReturnValue({ remove: jest.fn() });
  jest.spyOn(console, 'warn').mockImplementation();
});

it('reads on, page by page, newest first, until there is no more', async () => {
  own
    .mockResolvedValueOnce(page(1, [bill(1, '2026-03-01'), bill(2, '2026-03-03')]))
    .mockResolvedValueOnce(page(2, [bill(3, '2026-03-02'), bill(2, '2026-03-03')]))
    .mockResolvedValueOnce(page(3, [bill(4, '2026-02-02')]));
  const result = await open();
  for (let times = 0; times < 4; times += 1) await act(async () => result.current.list.loadMore());
  expect(own.mock.calls.map(([query]) => query?.offset)).toEqual([0, 11, 21]);
  expect(own.mock.calls[1][0]).toMatchObject({ current_page: 1, last_page: 3, hasMore: true, period_type: 'today' });
  expect(ids(result)).toEqual([2, 3, 1, 4]);
});

it("asks for a member's bills by the member's patient record", async () => {
  members.mockResolvedValue(page(1, [bill(1, '2026-03-01')], 1));
  const result = await open({ isMemberPayment: true, detailsMember: { id: 501, patient: { id: 9032 } } });
  expect(members).toHaveBeenCalledWith(9032, {
    per_page: 10,
    offset: 0,
    hasMore: false,
    member_id: 501,
    period_type: 'today',
  });
  act(() => result.current.open(bill(1, '')));
  expect(moves).toContainEqual(['navigate', 'PaymentDetails', { invoice_id: 1, member_id: 501, isHistory: false }]);
});

it.each([
  ['screen', returnTo],
  ['app', () => listen.mock.lastCall![1]('active')],
])('shows what has been paid when the person comes back to the %s', async (_place, comeBack) => {
  own.mockResolvedValueOnce(page(1, [bill(1, '2026-03-01')], 1));
  const result = await open();
  own.mockResolvedValueOnce(page(1, [bill(1, '2026-03-01', 'paid')], 1));
  await act(async () => comeBack());
  expect(result.current.list.items?.[0].payment_status?.key).toBe('paid');
});

it('drops a bill from the open ones once it has been paid, however long the list is', async () => {
  own
    .mockResolvedValueOnce(page(1, [bill(1, '2026-03-03'), bill(2, '2026-03-02')], 2))
    .mockResolvedValueOnce(page(2, [bill(3, '2026-03-01')], 2))
    .mockResolvedValueOnce(page(1, [bill(2, '2026-03-02'), bill(3, '2026-03-01')], 1));
  const result = await open();
  await act(async () => result.current.list.loadMore());
  await returnTo();
  expect(own.mock.calls[2][0]).toMatchObject({ per_page: 20, offset: 0 });
  expect(ids(result)).toEqual([2, 3]);
});

it('keeps bills that are dated ahead for later, and the rows when a reload fails', async () => {
  const later = new Date(Date.now() + 3 * 3600_000).toISOString();
  own.mockResolvedValueOnce(page(1, [bill(1, '2026-03-01'), bill(2, later)], 1));
  const result = await open();
  expect(ids(result)).toEqual([1]);
  own.mockResolvedValueOnce({ success: false, status: 500 });
  await returnTo();
  expect(ids(result)).toEqual([1]);
});
