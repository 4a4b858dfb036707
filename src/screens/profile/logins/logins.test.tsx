/*
 * Checks how logins are shown, linked and removed, by running the hooks against spied services and
 * the real store. Navigation is read from `moves`, while the PIN prompt and the dialogs are read
 * from the store. The cases cover the PIN that comes before a change, the protection of the last
 * login, and the one-time code for a new contact.
 */
import { act } from '@testing-library/react-native';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import type { LoginMethod } from '@/services/types/signIn';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { closeModalPinFirst, modalDisConnectAccount, modalError, modalPinFirst, resetAllModal } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { contactRows, socialRows } from './loginRows';
import { useConfirmOTPConnectAccount } from './useConfirmOTPConnectAccount';
import { useConnectAccount } from './useConnectAccount';
import { useFormEditConnectAccount } from './useFormEditConnectAccount';

jest.mock('@/platform/socialSignIn', () => ({ socialSignIn: { providers: ['apple', 'google'] } }));
/**
 * Jest hoists `jest.mock` above the other statements and lets its factory refer to outside
 * variables whose names begin with `mock`. The inner function reads this one only when the hook is
 * called, after it has been set.
 */
const mockChoose = jest.fn();
jest.mock('@/hooks/useSocialAccount', () => ({ useSocialAccount: () => mockChoose }));

const PHONE: LoginMethod = { provider: 'mobile_no', provider_id: '0812345678' };
const GOOGLE: LoginMethod = { provider: 'google', provider_id: 'g1' };
/**
 * Matches neither a contact nor an account row, yet is a login like the others. It also has no
 * `provider_id`.
 */
const OTHER: LoginMethod = { provider: 'vt2' };
const OK = { success: true as const, data: {} };

const list = jest.spyOn(userService, 'GET_MY_LOGINS');
const remove = jest.spyOn(userService, 'DELETE_MY_LOGINS');
const link = jest.spyOn(userService, 'PUT_MY_LOGINS');
const askForCode = jest.spyOn(LoginService, 'POST_OTP');

const isTold = () => modalError(store.getState()).isOpen;

beforeEach(() => {
  // Clearing empties the recorded calls but keeps the implementations, so a lasting
  // `mockResolvedValue` on `list` outlives its test.
  jest.clearAllMocks();
  // The reset also drops the result, so choosing an account yields undefined until a test sets
  // one.
  mockChoose.mockReset();
  store.dispatch(resetAllModal());
  remove.mockResolvedValue(OK);
  link.mockResolvedValue(OK);
});

test('a contact shows the first of its logins; an account that is not offered here shows only while linked', () => {
  // Two phone numbers are linked and the first one shows; no e-mail is linked, so its value is
  // empty.
  const logins = [OTHER, PHONE, { ...PHONE, provider_id: '0899999999' }];
  expect(contactRows(logins).map(({ value }) => value)).toEqual(['0812345678', '']);
  // Only Google is offered here, so Apple appears in the second case alone, where it is linked.
  const shown = (all: LoginMethod[]) => socialRows(all, ['google']).map(({ key, isConnect }) => [key, isConnect]);
  expect(shown(logins)).toEqual([['google', false]]);
  expect(shown([{ provider: 'apple' }])).toEqual([
    ['apple', true],
    ['google', false],
  ]);
});

describe('the list of logins', () => {
  const open = async (logins: LoginMethod[]) => {
    list.mockResolvedValueOnce({ success: true, data: logins });
    const { result } = renderScreenHook(useConnectAccount);
    // Lets the load that starts on mount settle before the test reads the list.
    await act(async () => undefined);
    return result;
  };
  const account = (screen: Awaited<ReturnType<typeof open>>, key: string) =>
    screen.current.accounts.find((row) => row.key === key)!;
  // The action that waits for the PIN, or nothing when no PIN was asked for.
  const wish = () => modalPinFirst(store.getState());
  // Stands in for a correct PIN by running the waiting action. If none waits, nothing happens.
  const givePin = () => act(async () => void wish()?.());
  const pressAccount = async (screen: Awaited<ReturnType<typeof open>>, key: string) => {
    await act(async () => screen.current.pressAccount(account(screen, key)));
    await givePin();
  };

  test('never loses its last one, even when it cannot be loaded again', async () => {
    const screen = await open([PHONE, GOOGLE]);
    // From here on each load fails. The hook must fall back on the list it expects after the
    // removal.
    list.mockResolvedValue({ success: false });
    await pressAccount(screen, 'google');
    expect(remove.mock.calls).toEqual([['google']]);
    expect(account(screen, 'google').isConnect).toBe(false);
    // Only the phone number is left, so this opens the dialog and does not navigate.
    act(() => screen.current.removeContact(screen.current.contacts[0]));
    expect(modalDisConnectAccount(store.getState())).toBe(true);
    expect(moves).toEqual([]);
  });

  test('counts logins that it does not show', async () => {
    // Two logins exist though only one is visible, so the phone number may go. Counting the
    // visible rows would block it.
    const screen = await open([PHONE, OTHER]);
    act(() => screen.current.removeContact(screen.current.contacts[0]));
    await givePin();
    // `fromVt2` is passed as undefined, which `toContainEqual` treats like a missing property.
    expect(moves).toContainEqual([
      'navigate',
      'ConfirmDisConnectAccount',
      {
        type: 'mobile_no',
        value: '0812345678',
      },
    ]);
  });

  test('changes none before the PIN has been given', async () => {
    mockChoose.mockResolvedValue({ token: 'token' });
    const screen = await open([PHONE, GOOGLE]);
    const [phone, email] = screen.current.contacts;
    for (const press of [
      () => screen.current.pressAccount(account(screen, 'google')),
      () => screen.current.pressAccount(account(screen, 'apple')),
      () => screen.current.editContact(email),
      () => screen.current.removeContact(phone),
    ]) {
      // Clears the action of the previous press, so every press has to ask for the PIN itself.
      store.dispatch(closeModalPinFirst());
      await act(async () => press());
      expect(wish()).toBeDefined();
    }
    // No account was chosen and nothing was sent, although the PIN was asked for four times.
    expect([mockChoose, link, remove].map((call) => call.mock.calls)).toEqual([[], [], []]);
    expect(moves).toEqual([]);
  });

  test('links the account that the person has chosen, and tells when it is somebody else’s', async () => {
    const screen = await open([PHONE]);
    // The PIN is given but no account is chosen, so nothing may be linked.
    await pressAccount(screen, 'google');
    expect(link).not.toHaveBeenCalled();

    mockChoose.mockResolvedValue({ token: 'token' });
    // Holds for one call only; the next attempt gets the success set in `beforeEach`.
    link.mockResolvedValueOnce({ success: false, data: { error_code: 'PROVIDER_DUPLICATE' } });
    await pressAccount(screen, 'google');
    expect(link.mock.calls).toEqual([['google', { access_token: 'token' }]]);
    expect(modalError(store.getState()).title).toBe('myProfile.changeAccountConnectedFail');
    expect(account(screen, 'google').isConnect).toBe(false);

    // Answers the load that follows a successful link, so the row changes by the new list.
    list.mockResolvedValueOnce({ success: true, data: [PHONE, GOOGLE] });
    await pressAccount(screen, 'google');
    expect(account(screen, 'google').isConnect).toBe(true);
  });
});

test('a linked phone number that comes with the code of its country is the one that people know', () => {
  // The prefix +66 gives way to a 0, so +66812345678 is shown as 0812345678.
  const linked = { providerType: 'mobile_no', value: '+66812345678' };
  expect(renderScreenHook(useFormEditConnectAccount, linked).result.current.value).toBe('0812345678');
});

// An `error` of false marks an accepted value. The second number has nine digits and the second
// address lacks a dot after its domain name, so both must stop before a code is requested.
test.each([
  ['mobile_no', '0812345678', false],
  ['mobile_no', '081234567', 'โปรดระบุเบอร์โทร 10 หลัก'],
  ['email', 'mana@example.com', false],
  ['email', 'mana@example', 'โปรดระบุอีเมลไห้ถูกต้อง'],
])('a new contact (%s "%s") is checked before a code is sent', async (providerType, value, error) => {
  askForCode.mockResolvedValue({ success: true, data: { ref_no: 'ABCD' } });
  const { result } = renderScreenHook(useFormEditConnectAccount, { providerType });
  act(() => result.current.change(value));
  await act(async () => result.current.save());
  // A refused value stays in the field next to its error.
  expect(result.current).toMatchObject({ value, error });
  expect(moves).toEqual(
    error ? [] : [['navigate', 'ConfirmOTPConnectAccount', { providerType, refCode: 'ABCD', value }]],
  );
});

// The last column is the `result` passed to the next screen; undefined means that the person stays
// where they are.
test.each<[string, ApiResult, string | undefined]>([
  ['links the contact', OK, 'success'],
  ['finds it with another account', { success: false, data: { error_code: 'PROVIDER_DUPLICATE' } }, 'fail'],
  ['is wrong and can be typed again', { success: false, status: 400, data: { error_code: 'OTP_INVALID' } }, undefined],
])('a code %s', async (_, reply, result) => {
  link.mockResolvedValue(reply);
  const screen = renderScreenHook(useConfirmOTPConnectAccount, {
    providerType: 'email',
    refCode: 'ABCD',
    value: 'mana@example.com',
  }).result;
  act(() => screen.current.code.setCode('123456'));
  await act(async () => screen.current.confirm());
  // The code travels with its reference number, and the address goes as a third argument.
  expect(link.mock.calls).toEqual([['email', { ref_no: 'ABCD', password: '123456' }, 'mana@example.com']]);
  // The third item of each move holds the parameters. A contact that is taken still moves on, with
  // 'fail'.
  expect(moves.map(([, , params]) => params.result)).toEqual(result ? [result] : []);
  // An error dialog appears only for the mistyped code, as the other two outcomes have a screen of
  // their own.
  expect(isTold()).toBe(!result);
});
