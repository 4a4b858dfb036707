/*
 * Checks two calendars by what they show and report, at a fixed moment and in a known language.
 * One moves between months by itself and reports it; the other only asks and shows the month of
 * its `value`. Days are found by their spoken names, so these tests also hold the accessibility
 * labels in place.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { dayjs } from '@/utils/date';
import { CustomCalendar } from './CustomCalendar';
import { Default } from './Default';

/**
 * The blank before the date matters: without it "2 March 2025" would also match the 12th.
 */
const day = (text: string) => screen.getByRole('radio', { name: new RegExp(` ${text}$`) });

beforeEach(async () => {
  // At this hour it is 12 March in Thailand and in UTC alike. The two functions named stay real,
  // so asynchronous work that waits on them isn't held up by the fake clock.
  jest.useFakeTimers({ now: new Date('2025-03-12T10:00:00+07:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await changeLanguage('en');
});
afterEach(() => jest.useRealTimers());

test('without inputs, today is chosen and earlier days are closed', () => {
  const selectDay = jest.fn();
  render(<Default selectDay={selectDay} />);

  expect(day('12 March 2025')).toBeChecked();
  expect(day('11 March 2025')).toBeDisabled();
  // The 11th is closed and the 12th already chosen, so only the 13th is reported.
  for (const text of ['11 March 2025', '12 March 2025', '13 March 2025']) fireEvent.press(day(text));
  expect(selectDay).toHaveBeenCalledTimes(1);
  expect(selectDay).toHaveBeenCalledWith(expect.objectContaining({ dateString: '2025-03-13' }));
});

test('today is closed when the first allowed day comes later', () => {
  // The value lies after the first allowed day, so today is closed by `minDate` alone.
  render(<Default value="2025-03-20" minDate="2025-03-14" />);
  expect(day('12 March 2025')).toBeDisabled();
  expect(day('14 March 2025')).toBeEnabled();
});

test('an unavailable day is closed, even as the chosen one, and open again once the list says so', () => {
  const { rerender } = render(<Default value="2025-03-20" disabledDate={['2025-03-20']} />);
  expect(day('20 March 2025')).toBeDisabled();
  expect(day('20 March 2025')).not.toBeChecked();

  // The new list frees the 20th and closes the 21st, which shows that marks from the earlier list
  // don't linger.
  rerender(<Default value="2025-03-20" disabledDate={['2025-03-21']} />);
  expect(day('20 March 2025')).toBeChecked();
  expect(day('21 March 2025')).toBeDisabled();
});

test('tells the months to which the person moves, and only those', () => {
  const onMonthChange = jest.fn();
  const { rerender } = render(<Default value="2025-03-20" onMonthChange={onMonthChange} />);
  expect(onMonthChange).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Next month' }));
  // `getByText` throws when nothing matches, so the line is a check in itself.
  screen.getByText('April 2025');
  expect(onMonthChange).toHaveBeenCalledTimes(1);
  expect(onMonthChange).toHaveBeenCalledWith(expect.objectContaining({ year: 2025, month: 4 }));

  // A new value moves the calendar to June, but that is the caller's doing, so the count stays at
  // 1.
  rerender(<Default value="2025-06-02" onMonthChange={onMonthChange} />);
  screen.getByText('June 2025');
  expect(onMonthChange).toHaveBeenCalledTimes(1);
});

test('the bordered calendar asks for a month and waits to be given it', () => {
  const onMonthChange = jest.fn();
  const { rerender } = render(<CustomCalendar value="2025-03-15" onMonthChange={onMonthChange} />);

  fireEvent.press(screen.getByRole('button', { name: 'Next month' }));
  // Still March after the press, because the value hasn't changed yet.
  screen.getByText('March 2025');
  // The same day one month on: 15 March asks for 15 April.
  expect(dayjs(onMonthChange.mock.calls[0][0]).format('YYYY-MM-DD')).toBe('2025-04-15');

  rerender(<CustomCalendar value="2025-04-15" onMonthChange={onMonthChange} />);
  screen.getByText('April 2025');
  expect(onMonthChange).toHaveBeenCalledTimes(1);
});

test('speaks Thai', async () => {
  await changeLanguage('th');
  render(<Default />);
  // Thai years follow the Buddhist era, 543 ahead: 2025 shows as 2568.
  screen.getByText('มีนาคม 2568');
  screen.getByText('พฤ');
});
