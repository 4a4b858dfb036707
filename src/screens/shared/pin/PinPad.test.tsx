import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { PinPad } from './PinPad';
import { usePinPad } from './usePinPad';

const onComplete = jest.fn();

const Screen = () => <PinPad pad={usePinPad(onComplete)} title="login.enterPin" />;

const key = (name: string) => screen.getByRole('button', { name });
const press = (...names: string[]) => names.forEach((name) => fireEvent.press(key(name)));
const entered = () => screen.getByRole('img').props['aria-label'];
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(async () => {
  await changeLanguage('en');
  onComplete.mockReset();
  jest.useFakeTimers();
  render(<Screen />);
});
afterEach(() => jest.useRealTimers());

test('the sixth digit acts at once, and the next one begins anew', async () => {
  press('Delete', '1', '2', 'Delete', '3', '4', '5', '6');
  expect(onComplete).not.toHaveBeenCalled();
  press('7');
  expect(onComplete.mock.calls[0][0]).toBe('134567');
  expect(entered()).toBe('6 / 6');
  press('8');
  expect(entered()).toBe('1 / 6');
  await pass(1000);
  expect(entered()).toBe('1 / 6');
});

test('two fingers that overlap press two keys, and a finger that slides away presses one', async () => {
  fireEvent(key('1'), 'touchStart');
  fireEvent(key('2'), 'touchStart');
  fireEvent(key('1'), 'touchEnd');
  fireEvent.press(key('1'));
  fireEvent(key('2'), 'touchEnd');
  expect(entered()).toBe('2 / 6');
  await pass(1000);
  // A screen reader presses without touching.
  press('2');
  expect(entered()).toBe('3 / 6');
});

test('a tap counts once, however late a busy phone hands on its press', async () => {
  const madeAt = { timeStamp: 5000 };
  fireEvent(key('1'), 'touchStart', madeAt);
  fireEvent(key('1'), 'touchEnd', madeAt);
  await pass(2000);
  fireEvent.press(key('1'), madeAt);
  expect(entered()).toBe('1 / 6');
});

test('keys wait while the PIN is checked; a wrong one is said in words until the next key', async () => {
  let answer = () => {};
  onComplete.mockImplementation(async (_, tell) => {
    await new Promise<void>((resolve) => (answer = resolve));
    tell('login.invalidPIN');
  });
  press('1', '1', '1', '1', '1', '1', '1');
  await act(async () => answer());
  expect(onComplete).toHaveBeenCalledTimes(1);
  screen.getByText('Invalid PIN');
  await pass(300);
  expect(entered()).toBe('0 / 6');
  press('2');
  expect(screen.queryByText('Invalid PIN')).toBeNull();
});
