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

const refusal = (error_code: string, status = 400) => ({ success: false, status, data: { error_code } }) as const;

test.each([
  [{ success: true, data: { id: 1 } }, 'connectSuccessful', 'myFamily.canAccessPermissions', undefined],
  [refusal('021_USER_PATIENT_DUPLICATED'), 'errorCode021', undefined, '021_USER_PATIENT_DUPLICATED'],
  [refusal('099_OTHER'), 'connectFailed', 'myFamily.plsGetNewInviteCode', '099_OTHER'],
  [refusal('INTERNAL', 500), 'connectFailed', 'common.error.tryAgain', 'INTERNAL'],
  [{ success: false, status: 400 }, 'connectFailed', 'myFamily.plsGetNewInviteCode', undefined],
  [{ success: false }, 'connectFailed', 'common.error.tryAgain', undefined],
] as const)('joining that ends in %j', async (reply, title, subTitle, errorCode) => {
  join.mockResolvedValue(reply);
  const screen = await open({ codeInvite: 'AB12CD34' });
  expect(screen.current.canConfirm).toBe(false);
  act(() => screen.current.choose('mother'));
  await act(async () => void (await screen.current.confirm()));
  expect(join.mock.calls).toEqual([[{ relation_type: 'mother', code: 'AB12CD34' }]]);
  const [, route, shown] = moves[0];
  const type = reply.success ? 'success' : 'error';
  expect(route).toBe('ScanError');
  expect(shown).toMatchObject({ title: `myFamily.${title}`, type });
  expect([shown.subTitle, shown.errorCode]).toEqual([subTitle, errorCode]);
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
