import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { consentService } from '@/services/consentService';
import type { ConsentRecord, HospitalAccount } from '@/services/types/core';
import type { Giver } from '@/services/types/family';
import { store } from '@/store';
import { groupByHospital, useFamilyConsent } from './useFamilyConsent';

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => mockNavigation }));
jest.mock('@/hooks/useLoad', () => ({ useLoad: () => ({}) }));
jest.mock('@/hooks/useOnReturn', () => ({ useOnReturn: () => undefined }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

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
  const { result } = renderHook(useFamilyConsent, { wrapper });
  await act(() => result.current.handlePress(giver(1)));
  await act(() => result.current.handlePress(giver(2)));
  const [first, second] = mockNavigation.navigate.mock.calls.map(([, params]) => params);

  await act(() => first.onConfirmConsent(true));
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  put.mockResolvedValue({ success: true, data: {} as ConsentRecord });
  await act(() => second.onCancel(false));
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(put.mock.calls).toEqual([
    ['family', { giver_id: 1, codes: [{ code: 'C1', is_approved: true }] }],
    ['family', { giver_id: 2, codes: [{ code: 'C2', is_approved: false }] }],
  ]);
});
