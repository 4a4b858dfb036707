import { act } from '@testing-library/react-native';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError, setModalErrorText } from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import type { ProfileEditType } from '../params';
import { useProfileEdit } from './useProfileEdit';

const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE');

const profile = {
  firstname: 'Mana',
  lastname: 'Rakrian',
  birth_date: '1990-01-05',
  gender: 'male' as const,
  email: 'mana@example.com',
  mobile_no: '0890123456',
  preferred_language: 'th',
};

const open = (type: ProfileEditType) => renderScreenHook(useProfileEdit, { type }).result;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setModalErrorText({ isOpen: false, title: '', description: '' }));
  store.dispatch(setUser({ uuid: 'u', profile }));
  update.mockImplementation(async (fields) => ({ success: true, data: { ...profile, ...fields } }));
});

test('what is typed survives a refreshed record and goes out with what else is known', async () => {
  const form = open('fullName');
  act(() => form.current.field('firstname').onChangeText('Manee'));
  act(() => void store.dispatch(setUser({ uuid: 'u', profile: { ...profile, email: 'new@example.com' } })));
  await act(async () => form.current.handleFormSubmit());
  const { birth_date, ...others } = profile;
  expect(update.mock.calls).toEqual([[{ ...others, firstname: 'Manee', email: 'new@example.com' }]]);
  expect(userState(store.getState()).user).toMatchObject({ uuid: 'u', profile: { firstname: 'Manee', birth_date } });
  expect(moves).toEqual([['goBack']]);
});

test('a change that is accepted without its record leaves the old one in place', async () => {
  update.mockResolvedValue({ success: true, data: undefined });
  const form = open('fullName');
  await act(async () => form.current.handleFormSubmit());
  expect(userState(store.getState()).user.profile).toEqual(profile);
  expect(moves).toEqual([['goBack']]);
});

test.each([
  [{ success: false, status: 500 } as const, undefined],
  [undefined, new Error('offline')],
])('a refusal is told, and the form stays with what was typed', async (reply, error) => {
  if (reply) update.mockResolvedValue(reply);
  else update.mockRejectedValue(error);
  const form = open('mobile_no');
  act(() => form.current.field('mobile_no').onChangeText('0812345678'));
  await act(async () => form.current.handleFormSubmit());
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([]);
  expect(form.current.field('mobile_no').value).toBe('0812345678');
});

test.each<[string, string | false]>([
  ['', 'required'],
  ['mana@example.c', 'โปรดระบุอีเมลให้ถูกต้อง'],
  ['-mana@example.com', 'โปรดระบุอีเมลให้ถูกต้อง'],
  ['ma na@example.com', 'โปรดระบุอีเมลให้ถูกต้อง'],
  ['mana+a.b@example.co.th', false],
])('the address "%s" is answered with %s', async (typed, error) => {
  const form = open('email');
  act(() => form.current.field('email').onChangeText(typed));
  expect(form.current.field('email').error).toBe(false);
  await act(async () => form.current.handleFormSubmit());
  expect(form.current.field('email').error).toBe(error);
  expect(update).toHaveBeenCalledTimes(error ? 0 : 1);
});
