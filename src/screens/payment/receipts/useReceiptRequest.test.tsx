import { act } from '@testing-library/react-native';
import { paymentService } from '@/services/paymentService';
import { store } from '@/store';
import { setPayment } from '@/store/payment';
import { moves, renderScreenHook } from '@/testing/screen';
import { useReceiptRequest } from './useReceiptRequest';

const send = jest.spyOn(paymentService, 'REQUEST_RECEIPT_BY_INVOICE_ID');
const BUSY = { success: false as const, status: 400, data: { error_code: 'REQUEST_BEING_PROCESSED' } };

beforeEach(() => {
  jest.clearAllMocks();
  send.mockResolvedValue({ success: true, data: {} });
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: { language: 'en' }, member_id: 501 }));
});

it('asks once, however often the person presses', async () => {
  const { result } = renderScreenHook(useReceiptRequest);
  await act(async () => {
    void result.current({ type: 'post', address_id: 3 });
    void result.current({ type: 'post', address_id: 3 });
  });
  expect(send.mock.calls).toEqual([[7, { type: 'post', member_id: 501, address_id: 3, lang: 'en' }]]);
  expect(moves).toContainEqual(['navigate', 'PaymentResults', { is_success: 'true', is_pickUp: true }]);
});

it('tells why an electronic receipt does not come', async () => {
  send.mockResolvedValue(BUSY);
  const { result } = renderScreenHook(useReceiptRequest);
  await act(() => result.current({ type: 'etax', email: 'a@b.com' }));
  expect(send).toHaveBeenCalledWith(7, { type: 'etax', member_id: 501, email: 'a@b.com' });
  expect(moves).toContainEqual([
    'navigate',
    'PaymentResults',
    {
      is_success: 'false',
      is_pickUp: true,
      error_code: 'REQUEST_BEING_PROCESSED',
    },
  ]);
});
