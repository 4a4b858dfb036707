import { act } from '@testing-library/react-native';
import { consentService } from '@/services/consentService';
import { familyService } from '@/services/familyService';
import type { ConsentRecord } from '@/services/types/core';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { useInformationCaregiver } from './useInformationCaregiver';

const close = jest.fn();
const put = jest.spyOn(consentService, 'PUT_CONSENTS');

/** Opens the document as the screen does and refuses there. */
const refuse = async (codes: ConsentRecord['codes']) => {
  jest.spyOn(familyService, 'GET_MY_GIVER_BY_ID').mockResolvedValue({ success: true, data: { id: 6 } });
  jest
    .spyOn(consentService, 'GET_CONSENTS')
    .mockResolvedValue({ success: true, data: { key: 'family', codes } as ConsentRecord });
  const { result } = renderScreenHook(useInformationCaregiver, { typeFamily: 'caregiver', giverId: 6 });
  await act(async () => undefined);
  result.current.openConsent();
  await act(async () => moves[0][2].onCancel(false, close));
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
});

test('a refusal is saved for this caregiver alone, and only then the document closes', async () => {
  put.mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true, data: {} as ConsentRecord });
  await refuse([{ code: 'C41' }]);
  expect(put).toHaveBeenCalledWith('family', { giver_id: 6, codes: [{ code: 'C41', is_approved: false }] });
  expect(close).not.toHaveBeenCalled();
  expect(modalError(store.getState()).isOpen).toBe(true);

  await act(async () => moves[0][2].onCancel(false, close));
  expect(close).toHaveBeenCalledTimes(1);
});

test('a consent without a code can not be answered, and the person is told', async () => {
  await refuse([]);
  expect(put).not.toHaveBeenCalled();
  expect(close).not.toHaveBeenCalled();
  expect(modalError(store.getState()).isOpen).toBe(true);
});
