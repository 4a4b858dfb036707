import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { changeLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { forgetSession } from '@/services/session';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { closeModalLogout, modalLogout } from '@/store/modal';
import { setFlow, type SignInState } from '@/store/signIn';
import { setUser } from '@/store/user';
import { moves, renderScreen } from '@/testing/screen';
import InputCidPassport from './InputCidPassport';

jest.mock('@/components/modals/Window', () => ({
  CardWindow: ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => (isOpen ? children : null),
}));

// The days are there at once.
jest.mock('@/utils/lazy', () => ({
  lazyView: () => jest.requireActual('@/components/DatePickers/Days').Days,
}));

const create = jest.spyOn(userService, 'CREATE_USER_PROFILE');

const open = (flow: SignInState['flow'], inputEmailPhone = '') => {
  store.dispatch(setFlow(flow));
  renderScreen(<InputCidPassport />, {
    inputEmailPhone,
    nameSocial: { firstname: 'Mana', lastname: 'Rakrian' },
  });
};

const field = (name: string) => screen.getByLabelText(name);
const write = (name: string, text: string) => fireEvent.changeText(field(name), text);
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const skip = () => fireEvent.press(screen.getByText('Skip Connection'));
const errors = () => screen.queryAllByRole('alert').map(({ props }) => [props.children].flat().join(''));

/** The first one: that of an open date picker, else the form's. */
const confirm = () => act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Confirm' })[0]));

const chooseBirthDate = async () => {
  fireEvent.press(screen.getByLabelText(/^Date of birth/));
  // Neither today nor half a choice is a birth date.
  expect(screen.getAllByRole('button', { name: 'Confirm' })[0]).toBeDisabled();
  fireEvent.press(screen.getByRole('tab', { name: /^Day/ }));
  fireEvent.press(screen.getByRole('radio', { name: /\b1 \w+ \d{4}$/ }));
  await confirm();
};

beforeEach(async () => {
  jest.clearAllMocks();
  await forgetSession();
  await changeLanguage('en');
});

test('whoever turns back and comes again finds what was entered', () => {
  open('phone', '0890123456');
  write('Last name', 'Jaidee');
  screen.unmount();
  open('phone', '0890123456');
  expect(field('Last name')).toHaveProp('value', 'Jaidee');
});

test('a number keeps only what belongs to its kind, and each kind keeps its own', () => {
  open('phone', '0890123456');
  write('ID card number', '1-1005 00a');
  choose('Passport number');
  expect(field('Passport number')).toHaveProp('value', '');
  write('Passport number', 'ab-12 34x');
  expect(field('Passport number')).toHaveProp('value', 'AB1234X');
  choose('ID card number');
  expect(field('ID card number')).toHaveProp('value', '1100500');
});

test('an address that can’t be one is told, as the server may refuse it without saying why', () => {
  open('phone', '0890123456');
  for (const [address, told] of [
    ['mana@example', ['*Please enter a valid email']],
    ['mana@example.com', []],
  ] as const) {
    write('Email', address);
    fireEvent(field('Email'), 'blur');
    expect(errors()).toEqual(told);
  }
});

test('skipping tells one missing thing after the other, and sends nothing', async () => {
  open('google', 'mana@example.com');
  const told: string[][] = [];
  const steps = [
    () => write('ID card number', '1100500123515'),
    () => write('Phone number', '0890123456'),
    () => choose('Male'),
    chooseBirthDate,
  ];
  for (const step of steps) {
    skip();
    told.push(errors());
    await step();
  }
  expect(told).toEqual([
    ['*Please enter your ID card number or passport number'],
    ['*Please enter your phone number'],
    ['*Please enter your gender'],
    ['*Please enter your date of birth'],
  ]);
  skip();
  expect(create).not.toHaveBeenCalled();
  expect(moves).toContainEqual([
    'navigate',
    'FormRegister',
    expect.objectContaining({
      valueCidPass: '1100500123515',
      valueEmailPhone: 'mana@example.com',
      skipCreate: true,
      valueUser: expect.objectContaining({ phone: '0890123456', gender: 'male' }),
    }),
  ]);
});

test.each([
  ['phone', '0890123456', '', '', { mobile_no: '0890123456' }],
  ['email', 'mana@example.com', '', '', { email: 'mana@example.com' }],
  ['google', 'mana@example.com', '', '', { mobile_no: '', email: 'mana@example.com' }],
  ['apple', '', '0890123456', 'm@example.com', { mobile_no: '0890123456', email: 'm@example.com' }],
  ['', '', '0890123456', 'm@example.com', { mobile_no: '0890123456', email: 'm@example.com' }],
  ['', '', '', '', {}],
] as const)('signed in by %s with "%s", entered "%s" and "%s"', async (flow, signIn, phone, email, contacts) => {
  open(flow, signIn);
  if (phone) write('Phone number', phone);
  if (email) write('Email', email);
  choose('Passport number');
  write('Passport number', 'AB1234');
  choose('Female');
  await chooseBirthDate();

  create.mockResolvedValueOnce({ success: false });
  await confirm();
  expect(moves).toEqual([]);
  expect(create).toHaveBeenCalledWith({
    preferred_language: 'en',
    birth_date: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    passport: 'AB1234',
    firstname: 'Mana',
    lastname: 'Rakrian',
    gender: 'female',
    ...contacts,
  });
});

test.each([
  ['somebody new', null, {}, 1, false],
  ['a remembered person without a number', 'somsri', {}, 0, true],
  ['a remembered person with a number', 'somsri', { cid: '1100500123515' }, 0, false],
])('the way back of %s', async (_, userId, profile, back, asks) => {
  store.dispatch(closeModalLogout());
  await storage.clear();
  if (userId) await storage.setItem('user_uuid', userId);
  store.dispatch(setUser({ profile }));
  open('phone', '0890123456');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(moves).toEqual(back ? [['goBack']] : []);
  expect(modalLogout(store.getState())).toBe(asks);
});
