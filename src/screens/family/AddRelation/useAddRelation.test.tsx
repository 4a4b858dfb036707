import { act, waitFor } from '@testing-library/react-native';
import { familyService } from '@/services/familyService';
import { moves, renderScreenHook } from '@/testing/screen';
import { useAddRelation } from './useAddRelation';

const mother = { type: 'mother', name_en: 'Mother' };
const other = { type: 'other', name_en: 'Other' };
jest.spyOn(familyService, 'GET_RELATION_TYPES').mockResolvedValue({ success: true, data: [mother, other] });
const join = jest.spyOn(familyService, 'CREATE_MY_MEMBER');

const open = async (params: object) => {
  jest.clearAllMocks();
  const { result } = renderScreenHook(useAddRelation, params);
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
  const [, route, shown] = moves[0];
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
  expect(moves).toEqual([['goBack']]);
  expect(join).not.toHaveBeenCalled();

  const again = await open({ formAddCaregiver: true, selectRelation: chosen });
  expect(again.current).toMatchObject({ chosen: 'other', text: 'neighbour', canConfirm: true });
});
