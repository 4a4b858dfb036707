import { act } from '@testing-library/react-native';
import { consentService } from '@/services/consentService';
import type { ConsentRecord, HospitalAccount } from '@/services/types/core';
import type { Giver } from '@/services/types/family';
import { store } from '@/store';
import { modalPinFirst } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { groupByHospital, useFamilyConsent } from './useFamilyConsent';

jest.mock('@/hooks/useLoad', () => ({ useLoad: () => ({}) }));
jest.mock('@/hooks/useOnReturn', () => ({ useOnReturn: () => undefined }));

const giver = (id: number, key?: string): Giver => ({
  id,
  patient: key ? { id, account: { key } as HospitalAccount } : null,
});

test('caregivers stand under their hospital, and none gets lost', () => {
  const groups = groupByHospital([giver(1, 'b'), giver(2, 'a'), giver(3), giver(4, 'b')]);
  expect(groups.map(({ key, list }) => [key, ...list.map(({ id }) => id)])).toEqual([
    ['b', 1, 4],
    ['a', 2],
    ['', 3],
  ]);
});

test('each answer goes to the consent of its own caregiver; a refused one keeps the document open', async () => {
  jest.spyOn(consentService, 'GET_CONSENTS').mockImplementation(async (_, query) => ({
    success: true,
    data: { codes: [{ code: `C${query?.giver_id}` }] } as ConsentRecord,
  }));
  const put = jest.spyOn(consentService, 'PUT_CONSENTS').mockResolvedValue({ success: false, status: 500 });
  const { result } = renderScreenHook(useFamilyConsent);
  await act(() => result.current.handlePress(giver(1)));
  await act(() => result.current.handlePress(giver(2)));
  const [first, second] = moves.map(([, , params]) => params);
  const close = jest.fn();

  // Only a yes waits for the PIN.
  await act(async () => first.onConfirmConsent(true, close));
  expect(put).not.toHaveBeenCalled();
  await act(async () => void modalPinFirst(store.getState())?.());
  expect(close).not.toHaveBeenCalled();
  put.mockResolvedValue({ success: true, data: {} as ConsentRecord });
  await act(() => second.onCancel(false, close));
  expect(close).toHaveBeenCalledTimes(1);
  expect(put.mock.calls).toEqual([
    ['family', { giver_id: 1, codes: [{ code: 'C1', is_approved: true }] }],
    ['family', { giver_id: 2, codes: [{ code: 'C2', is_approved: false }] }],
  ]);
});
