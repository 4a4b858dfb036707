import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { useAddRelation } from './useAddRelation';

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
let mockParams = {};
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => mockNavigation, useParams: () => mockParams }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const mother = { type: 'mother', name_en: 'Mother' };
const other = { type: 'other', name_en: 'Other' };
jest.spyOn(familyService, 'GET_RELATION_TYPES').mockResolvedValue({ success: true, data: [mother, other] });
const join = jest.spyOn(familyService, 'CREATE_MY_MEMBER');

const open = async (params: object) => {
  jest.clearAllMocks();
  mockParams = params;
  const { result } = renderHook(useAddRelation, { wrapper });
  await waitFor(() => expect(result.current.relations).toHaveLength(2));
  return result;
};

test.each([
  [{ success: true, data: { id: 1 } }, 'myFamily.connectSuccessful', 'success', undefined],
  [
    { success: false, data: { error_code: '021_USER_PATIENT_DUPLICATED' } },
    'myFamily.errorCode021',
    'error',
    '021_USER_PATIENT_DUPLICATED',
  ],
  [{ success: false }, 'myFamily.connectFailed', 'error', undefined],
] as const)('joining that ends in %j', async (reply, title, type, errorCode) => {
  join.mockResolvedValue(reply);
  const screen = await open({ codeInvite: 'AB12CD34' });
  expect(screen.current.canConfirm).toBe(false);
  act(() => screen.current.choose('mother'));
  await act(async () => void (await screen.current.confirm()));
  expect(join.mock.calls).toEqual([[{ relation_type: 'mother', code: 'AB12CD34' }]]);
  const [route, shown] = mockNavigation.navigate.mock.calls[0];
  expect([route, shown.title, shown.type, shown.errorCode]).toEqual(['ScanError', title, type, errorCode]);
});

test('a relation that none of the list names needs words, which go back to the form and come up again', async () => {
  const setSelectRelation = jest.fn();
  const screen = await open({ formAddCaregiver: true, setSelectRelation });
  act(() => screen.current.choose('other'));
  expect(screen.current.canConfirm).toBe(false);
  act(() => screen.current.setText('neighbour'));
  await act(async () => void (await screen.current.confirm()));
  const chosen = { ...other, relationOther: 'neighbour' };
  expect(setSelectRelation.mock.calls).toEqual([[chosen]]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(join).not.toHaveBeenCalled();

  const again = await open({ formAddCaregiver: true, selectRelation: chosen });
  expect(again.current).toMatchObject({ chosen: 'other', text: 'neighbour', canConfirm: true });
});
