import { act, waitFor } from '@testing-library/react-native';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { useAddRelation } from './useAddRelation';

const mother = { type: 'mother', name_en: 'Mother' };
const other = { type: 'other', name_en: 'Other' };
jest.spyOn(familyService, 'GET_RELATION_TYPES').mockResolvedValue({ success: true, data: [mother, other] });
const join = jest.spyOn(familyService, 'CREATE_MY_MEMBER');
const members = jest.spyOn(familyService, 'GET_MY_MEMBERS_LIST');

const open = async (params: object) => {
  jest.clearAllMocks();
  members.mockResolvedValue({ success: true, data: [{ id: 1 }] });
  const { result } = renderScreenHook(useAddRelation, params);
  await waitFor(() => expect(result.current.relations).toHaveLength(2));
  return result;
};

const refusal = (error_code: string, status = 400) => ({ success: false, status, data: { error_code } }) as const;

test.each([
  [{ success: true, data: { id: 1 } }, 'connectSuccessful', 'myFamily.canAccessPermissions', undefined],
  [refusal('021_USER_PATIENT_DUPLICATED'), 'errorCode021', undefined, '021_USER_PATIENT_DUPLICATED'],
  [refusal('099_OTHER'), 'connectFailed', 'myFamily.plsGetNewInviteCode', '099_OTHER'],
  [refusal('TOO_MANY', 429), 'connectFailed', 'common.error.tryAgain', 'TOO_MANY'],
  [{ success: false, status: 400 }, 'connectFailed', 'myFamily.plsGetNewInviteCode', undefined],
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

test('a member who has come by a lost answer is connected, and while nobody knows the code can be sent again', async () => {
  join.mockResolvedValue({ success: false });
  const screen = await open({ codeInvite: 'EF56GH78' });
  act(() => screen.current.choose('mother'));
  const confirm = () => act(async () => void (await screen.current.confirm()));
  members.mockResolvedValueOnce({ success: true, data: [{ id: 1 }] }).mockResolvedValueOnce({ success: false });
  await confirm();
  expect(moves).toEqual([]);
  expect(modalError(store.getState()).title).toBe('app.unsure.joined');

  members.mockResolvedValue({ success: true, data: [{ id: 1 }, { id: 2 }] });
  await confirm();
  expect(moves).toMatchObject([['navigate', 'ScanError', { type: 'success' }]]);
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
