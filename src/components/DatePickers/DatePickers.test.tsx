import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { changeLanguage } from '@/lang';
import { dayjs } from '@/utils/date';
import { DatePickers } from '.';

jest.mock('../modals/Window', () => ({
  CardWindow: ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => (isOpen ? children : null),
}));
// The days are there at once.
jest.mock('@/utils/lazy', () => ({ lazyView: () => jest.requireActual('./Days').Days }));

const press = (name: string | RegExp) =>
  fireEvent.press(screen.queryByRole('radio', { name }) ?? screen.getByRole('button', { name }));
const confirmed = (callback: jest.Mock, call = 0) => dayjs(callback.mock.calls[call][0]).format('YYYY-MM-DD');

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2025-03-12T10:00:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await changeLanguage('th');
});
afterEach(() => jest.useRealTimers());

test('a birth date of seventy years ago takes five presses, and stays for the next opening', () => {
  const [callback, onClose] = [jest.fn(), jest.fn()];
  const picker = (isOpen: boolean) => (
    <DatePickers isOpen={isOpen} isSelectFuture callback={callback} onClose={onClose} />
  );
  const { rerender } = render(picker(true));
  press('2490–2499');
  press('2498');
  press('กุมภาพันธ์');
  press(/ 28 กุมภาพันธ์ 2498$/);
  press('ยืนยัน');
  expect(confirmed(callback)).toBe('1955-02-28');
  expect(onClose).toHaveBeenCalledTimes(1);

  rerender(picker(false));
  rerender(picker(true));
  press('ยืนยัน');
  expect(confirmed(callback, 1)).toBe('1955-02-28');
});

test('cancelling tells no date', () => {
  const [callback, onClose] = [jest.fn(), jest.fn()];
  render(<DatePickers isOpen date="1996-01-05" callback={callback} onClose={onClose} />);
  press('ยกเลิก');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(callback).not.toHaveBeenCalled();
});

test('with a limit nothing after today can be chosen, not even through a month or a year', () => {
  const callback = jest.fn();
  render(<DatePickers isOpen date="2024-12-31" isSelectFuture callback={callback} onClose={jest.fn()} />);
  fireEvent.press(screen.getByRole('tab', { name: /ปี/ }));
  press('2560–2569');
  expect(screen.getByRole('button', { name: '2569' })).toBeDisabled();
  press('2568');
  expect(screen.getByRole('button', { name: 'เมษายน' })).toBeDisabled();
  press('มีนาคม');
  expect(screen.getByRole('radio', { name: / 13 มีนาคม 2568$/ })).toBeDisabled();
  press('ยืนยัน');
  expect(confirmed(callback)).toBe('2025-03-12');
});

test('without a limit later days can be chosen', () => {
  const callback = jest.fn();
  render(<DatePickers isOpen callback={callback} onClose={jest.fn()} />);
  press(/ 13 มีนาคม 2568$/);
  press('ยืนยัน');
  expect(confirmed(callback)).toBe('2025-03-13');
});
