import { act } from '@testing-library/react-native';
import { dozEdaveService } from '@/services/dozEdaveService';
import { paymentService } from '@/services/paymentService';
import type { DozEdave } from '@/services/types/home';
import { store } from '@/store';
import { paymentState, setPayment } from '@/store/payment';
import { setDozEdave } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { front } from '@/utils/front';
import { usePaymentMoreDetails } from './usePaymentMoreDetails';

const points = jest.spyOn(dozEdaveService, 'GET_FIT_POINT');
const check = jest.spyOn(paymentService, 'CHECK_INVIOCE_READY_TO_PAY_BY_ID');

const confirm = async () => {
  const { result } = renderScreenHook(usePaymentMoreDetails);
  await act(async () => undefined);
  await act(async () => result.current.confirm());
  return paymentState(store.getState()).step_2;
};

beforeEach(() => {
  front.follow(() => undefined);
  jest.clearAllMocks();
  check.mockResolvedValue({ success: true, data: {} });
  store.dispatch(setDozEdave({ dozedave_member: { point: 1250 } }));
  store.dispatch(setPayment({ step_1: { id: 7, patient_info: { id: 9032 } }, step_2: false }));
});

it.each<[DozEdave, object]>([
  [{ dozedave_member: { point: 0 } }, { dozEdave: true, language: 'th', remarks: '' }],
  [{ dozedave_member: null }, { language: 'th', remarks: '' }],
])('collects points for the patient of the bill, whatever the home screen shows: %j', async (data, step_2) => {
  points.mockResolvedValue({ success: true, data });
  expect(await confirm()).toEqual(step_2);
  expect(points).toHaveBeenCalledWith(9032, expect.anything());
  expect(store.getState().rootReducer.user.dozEdave).toEqual({ dozedave_member: { point: 1250 } });
});

it('waits for no slow fit points, and answers nothing that the person has not been asked', async () => {
  points.mockReturnValue(new Promise(() => undefined));
  expect(await confirm()).toEqual({ language: 'th', remarks: '' });
});

it('asks again for fit points that a lost connection has kept away', async () => {
  points
    .mockResolvedValueOnce({ success: false })
    .mockResolvedValue({ success: true, data: { dozedave_member: { point: 0 } } });
  const { result } = renderScreenHook(usePaymentMoreDetails);
  await act(async () => undefined);
  expect(result.current.isMember).toBe(false);
  await act(async () => void result.current.retryPoints?.());
  expect([result.current.isMember, result.current.retryPoints]).toEqual([true, undefined]);
});

it('keeps what has been typed when nobody answers, and ends when the bill can no longer be paid', async () => {
  points.mockResolvedValue({ success: false });
  check.mockResolvedValueOnce({ success: false }).mockResolvedValueOnce({ success: false, status: 400 });
  await confirm();
  expect(moves).toEqual([]);
  expect(await confirm()).toBe(false);
  expect(moves).toEqual([['navigate', 'PaymentResults', { is_success: 'false', isConfirmed: true, is_payment: true }]]);
});

it('pays nothing in place of the bill that a message has opened meanwhile', async () => {
  points.mockResolvedValue({ success: false });
  let answer = (_reply: { success: true; data: object }) => undefined as void;
  check.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = renderScreenHook(usePaymentMoreDetails);
  await act(async () => void result.current.confirm());
  front.follow(() => ({ routes: [{ key: 'another', name: 'PaymentDetails' }] }));
  act(() => void store.dispatch(setPayment({ step_1: { id: 8 }, step_2: false })));
  await act(async () => answer({ success: true, data: {} }));
  expect(paymentState(store.getState())).toEqual({ step_1: { id: 8 }, step_2: false });
});
