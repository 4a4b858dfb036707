import { act } from '@testing-library/react-native';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError, setModalErrorText } from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import type { ProfileEditType } from '../params';
import { useProfileEdit } from './useProfileEdit';

const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE');
const ask = jest.spyOn(userService, 'GET_USER');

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
  ask.mockResolvedValue({ success: true, data: { uuid: 'u', profile } });
  update.mockImplementation(async (fields) => ({ success: true, data: { ...profile, ...fields } }));
});

test('what is typed goes out with what else is known, and undoes nothing that was changed elsewhere', async () => {
  const changed = (fields: object) => ({
    success: true as const,
    data: { uuid: 'u', profile: { ...profile, ...fields } },
  });
  ask.mockResolvedValue(changed({ lastname: 'Jaidee' }));
  const form = open('fullName');
  act(() => form.current.field('firstname').onChangeText('Manee'));
  await act(async () => undefined);
  expect(form.current.form).toMatchObject({ firstname: 'Manee', lastname: 'Jaidee' });

  const since = { lastname: 'Jaidee', email: 'new@example.com' };
  ask.mockResolvedValue(changed(since));
  await act(async () => form.current.handleFormSubmit());
  const { birth_date, ...others } = profile;
  expect(update.mock.calls).toEqual([[{ ...others, ...since, firstname: 'Manee' }]]);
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

test('nothing is written while the record of now is unknown', async () => {
  ask.mockResolvedValue({ success: false, status: 500 });
  const form = open('fullName');
  await act(async () => form.current.handleFormSubmit());
  expect(update).not.toHaveBeenCalled();
  expect(modalError(store.getState()).isOpen).toBe(true);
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
