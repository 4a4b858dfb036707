import { act } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import type { ConsentRecord } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setQarGetMerge, setQarProfile, setUser, userState } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { shownGroups, transformApiResponseByUser } from './mergeLogins';
import { useTelemedicineConsent } from './useTelemedicineConsent';
import { useQarMergeLogin } from './useQarMergeLogin';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const LOGINS = [
  { provider: 'google', provider_id: 'g1', is_primary: false },
  { provider: 'mobile_no', provider_id: '081', is_primary: true },
  { provider: 'email', provider_id: 'a@example.com', is_primary: false },
  { provider: 'mobile_no', provider_id: '082', is_primary: false },
  { provider: 'email', provider_id: 'b@example.com', is_primary: true },
];

test('logins stand by their method; that of this sign-in comes first and offers only what its accounts use', () => {
  const groupsFor = (current: string) => {
    const groups = transformApiResponseByUser({ success: true, data: LOGINS }, current);
    const names = (some: typeof groups) => some.map(({ provider }) => provider);
    return { groups, found: names(groups), shown: names(shownGroups(groups, current)) };
  };
  const { groups, found, shown } = groupsFor('mobile_no');
  expect(groups.map(({ logins }) => logins.map(({ provider_id }) => provider_id))).toEqual([
    ['g1'],
    ['081'],
    ['a@example.com', 'b@example.com'],
  ]);
  expect(found).toEqual(['google', 'mobile_no', 'email']);
  expect(shown).toEqual(['mobile_no', 'google', 'email']);
  // Nothing of it is in use: there is nothing to choose.
  expect(groupsFor('google').shown).toEqual(['mobile_no', 'email']);
  expect(transformApiResponseByUser([], 'email')).toEqual([]);
});

describe('merging', () => {
  beforeEach(() => {
    jest.clearAllMocks();
    jest.spyOn(userService, 'GET_MY_LOGINS').mockResolvedValue({ success: true, data: [] });
    store.dispatch(setQarGetMerge({ success: true, data: LOGINS }));
    store.dispatch(setQarProfile({ logins: [{ provider: 'mobile_no' }] }));
  });

  const merge = async (success: boolean) => {
    const post = jest
      .spyOn(LoginService, 'POST_MERGE')
      .mockResolvedValue(success ? { success, data: {} } : { success, status: 400 });
    const { result } = renderScreenHook(useQarMergeLogin);
    await act(async () => {});
    act(() => result.current.choose('email', 'a@example.com'));
    await act(() => result.current.postMerge());
    return post;
  };

  test('sends one login for each method that has a choice, and learns the hospitals of the other account', async () => {
    const patients = [{ id: 1 }, { id: 2 }];
    jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid: 'u', patients } });
    const post = await merge(true);
    expect(userState(store.getState()).user.patients).toEqual(patients);
    expect(post).toHaveBeenCalledWith([
      { provider: 'mobile_no', provider_id: '081' },
      { provider: 'email', provider_id: 'a@example.com' },
    ]);
    expect(moves).toContainEqual(['reset', 'AccountSyncProgress', { step: 1 }]);
  });

  test('a refusal is told, and leads into the app', async () => {
    await merge(false);
    expect(showAlert).toHaveBeenCalledWith('Account Merge Failed', '');
    expect(moves).toEqual([['reset', 'PreHome']]);
  });
});

test.each([
  ['the promotion', {}, 'navigate', 'ResultSuccess'],
  ['the sign-in', { inputEmailPhone: '0812345678' }, 'reset', 'PreHome'],
] as const)('whoever links the account on the way from %s is led on', async (_, params, way, route) => {
  jest.clearAllMocks();
  const consent = { codes: [{ code: 'A' }] } as ConsentRecord;
  jest.spyOn(OlderGenerationSession, 'token').mockResolvedValue('');
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: true, data: consent });
  jest.spyOn(consentService, 'PUT_CONSENTS').mockResolvedValue({ success: true, data: consent });
  store.dispatch(setUser({ has_pin: true, profile: { firstname: 'Mana' } }));
  const { result } = renderScreenHook(useTelemedicineConsent, params);
  await act(async () => {});
  await act(() => result.current.onSubmitConsent());
  expect(moves).toEqual([[way, route]]);
});
