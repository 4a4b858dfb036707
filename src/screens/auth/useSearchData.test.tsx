import { act } from '@testing-library/react-native';
import { accountService } from '@/services/accountService';
import type { HospitalAccount, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError, setModalErrorText } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { useSearchData } from './useSearchData';

const loadUser = jest.spyOn(userService, 'GET_USER');
const loadAccounts = jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT');

const FAILED = { success: false as const };
const user = (profile: User['profile'], ...patients: { id: number }[]) => ({
  success: true as const,
  data: { uuid: 'mana', has_pin: true, profile, patients },
});
const found = (...keys: string[]) => ({
  success: true as const,
  data: keys.map((key) => ({ key }) as HospitalAccount),
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const pass = () => act(async () => void (await jest.advanceTimersByTimeAsync(500)));

const open = async () => {
  const { result } = renderScreenHook(useSearchData);
  await pass();
  return result;
};

test.each([
  ['a known person', user({ cid: '1' }), found('sv1'), 'replace', 'ChoseHospital'],
  ['a linked person with a profile', user({ cid: '1' }, { id: 7 }), found('sv1'), 'replace', 'ChoseHospital'],
  ['a linked person without a profile', user({}, { id: 7 }), found('sv1'), 'reset', 'PreHome'],
] as const)('%s goes on', async (_, me, accounts, way, route) => {
  loadUser.mockResolvedValue(me);
  loadAccounts.mockResolvedValue(accounts);
  await open();
  expect(moves[0].slice(0, 2)).toEqual([way, route]);
});

test('a failure of either step is told and can be repeated, until no hospital knows the person', async () => {
  loadUser.mockResolvedValueOnce(FAILED).mockResolvedValue(user({ cid: '1' }));
  loadAccounts.mockResolvedValueOnce(FAILED).mockResolvedValue(found());
  const search = await open();
  for (const outcome of ['failed', 'failed', 'notFound']) {
    expect(search.current.state).toBe(outcome);
    expect(modalError(store.getState()).isOpen).toBe(outcome === 'failed');
    store.dispatch(setModalErrorText({ isOpen: false, title: '', description: '' }));
    if (outcome === 'notFound') break;
    act(() => void search.current.getProfile());
    await pass();
  }
  search.current.register();
  expect(moves).toContainEqual([
    'navigate',
    'FormRegister',
    expect.objectContaining({ previewOnly: true, valueUser: expect.objectContaining({ uuid: 'mana' }) }),
  ]);
});
