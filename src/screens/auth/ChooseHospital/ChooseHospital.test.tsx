import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { accountService } from '@/services/accountService';
import type { HospitalAccount, User } from '@/services/types/core';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { setSyncHospital, linkState } from '@/store/hospitalLink';
import { moves, renderScreen } from '@/testing/screen';
import ConfirmInputLogin from '../ConfirmInputLogin';
import ChooseHospital from './ChooseHospital';

const account = (key: string, group: 'sv' | 'bm', md5?: string) =>
  ({ key, group, nickname_en: key, patient: { id: key, masked_mobile_no: md5 && { md5 } } }) as HospitalAccount;

const LANDLINE = { mobile_no: '021234567', md5: '1fb423fa791236c40c0f04d4125821f5' };
const accounts = [
  account('Linked', 'sv', 'x'),
  account('Provable', 'bm', 'x'),
  account('Without phone', 'bm'),
  account('With a landline', 'bm', LANDLINE.md5),
];
const profile = { mobile_no: LANDLINE.mobile_no };
const user = { uuid: 'mana', profile, patients: [{ id: 1, account: accounts[0] }] } as User;

const load = jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT');

const open = async () => {
  renderScreen(<ChooseHospital />);
  await act(async () => {});
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  jest.clearAllMocks();
  await changeLanguage('en');
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: user });
  load.mockResolvedValue({ success: true, data: accounts });
});

test.each([
  ['Provable', 'ConfirmInputLogin'],
  ['Without phone', 'ConnectError'],
  ['With a landline', 'ConnectError'],
])('%s leads to %s', async (name, route) => {
  await open();
  expect(screen.queryByText('Linked')).toBeNull();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  press(name);
  press('Confirm');
  expect(moves).toEqual([['navigate', route, expect.anything()]]);
});

test('no code goes to a landline that only the hospital holds', () => {
  const request = jest.spyOn(LoginService, 'POST_OTP');
  renderScreen(<ConfirmInputLogin />, { hospital: accounts[3] });
  const field = screen.getByLabelText('Phone number');
  fireEvent.changeText(field, LANDLINE.mobile_no);
  fireEvent(field, 'submitEditing');
  expect(request).not.toHaveBeenCalled();
  screen.getByText(/no mobile number/);
});

test('a hospital is offered also where a friend has a record, and then for the person’s own', async () => {
  const friends = { ...account('Provable', 'bm', 'x'), patient: { id: 2 } };
  const others = [{ id: 2, account: friends }];
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { ...user, others } });
  load.mockResolvedValue({ success: true, data: [friends, ...accounts] });
  await open();
  press('Provable');
  press('Confirm');
  expect(moves).toEqual([['navigate', expect.anything(), expect.objectContaining({ hospital: accounts[1] })]]);
});

test('a failure is no empty list: the search can be repeated', async () => {
  load.mockResolvedValueOnce({ success: false });
  await open();
  expect(screen.queryByText('Hospital information not found')).toBeNull();
  await act(async () => press('Search Again'));
  screen.getByText('Provable');
});

test('skipping ends a link that was begun in the app, and else leads to the registration', async () => {
  await open();
  fireEvent.press(screen.getByText('Skip Connection'));
  expect(moves).toContainEqual(['navigate', 'FormRegister', expect.objectContaining({ valueUser: user })]);

  act(() => void store.dispatch(setSyncHospital(true)));
  act(() => fireEvent.press(screen.getByText('Skip Connection')));
  expect(moves).toContainEqual(['reset', 'PreHome']);
  expect(linkState(store.getState()).isSyncHospital).toBe(false);
});

test.each([
  ['1990-05-01', ['reset', 'PreHome']],
  [null, ['navigate', 'FormRegister', expect.anything()]],
])('whoever has signed up before, born on %s, skips to the app or to what is missing', async (birth_date, move) => {
  const known = { ...user, has_pin: true, profile: { ...profile, firstname: 'Mana', birth_date } };
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: known });
  await open();
  fireEvent.press(screen.getByText('Skip Connection'));
  expect(moves).toEqual([move]);
});
