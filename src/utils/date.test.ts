import { dayAtHospital, formatDate, hospitalNow, readDate, sinceText } from './date';

test.each([
  ['th', 'DD MMM YYYY HH:mm', '07 ก.พ. 2567 09:30'],
  ['th', 'dddd D MMMM YY', 'พุธ 7 กุมภาพันธ์ 67'],
  ['en', 'DD MMM YY', '07 Feb 24'],
  ['en', 'dddd D MMMM YYYY', 'Wednesday 7 February 2024'],
  ['en', 'BBBB', '2567'],
] as const)('writes a date in %s as %s', (language, pattern, text) => {
  expect(formatDate('2024-02-07T09:30:00', pattern, language)).toBe(text);
});

test.each([undefined, null, '', 'soon', '0000-00-00', '0000-00-00 00:00:00'])('writes no date for %p', (value) => {
  expect(formatDate(value, 'DD MMM YYYY', 'en')).toBe('-');
});

test.each([
  ['2025-03-04T18:30:00Z', '05 Mar 2025 01:30'],
  ['2025-03-04T18:30:00.000000Z', '05 Mar 2025 01:30'],
  ['2025-03-04T13:30:00-05:00', '05 Mar 2025 01:30'],
  ['2025-03-05T01:30:00+07', '05 Mar 2025 01:30'],
  // The clocks of New York and London change within these hours, that of the hospital never does.
  ['2025-03-09T05:00:00Z', '09 Mar 2025 12:00'],
  ['2025-03-30T00:30:00Z', '30 Mar 2025 07:30'],
  ['2025-03-05 01:30:00', '05 Mar 2025 01:30'],
  ['2025-03-05', '05 Mar 2025 00:00'],
])('the server’s %s is %s, wherever the phone is', (value, text) => {
  expect(formatDate(value, 'DD MMM YYYY HH:mm', 'en')).toBe(text);
});

test('a new day begins when it does at the hospital, and a deadline stays on the phone’s clock', () => {
  jest.useFakeTimers({ now: Date.parse('2025-03-04T17:00:00Z') });
  expect(hospitalNow().format('YYYY-MM-DD HH:mm')).toBe('2025-03-05 00:00');
  expect(dayAtHospital('2025-03-04T16:59:59Z')).toBe('2025-03-04');
  jest.useRealTimers();

  const end = new Date('2025-03-04T17:00:00Z');
  expect(formatDate(readDate(end.toISOString()), 'HH', 'en')).toBe(String(end.getHours()).padStart(2, '0'));
});

test.each([
  ['2025-03-04T08:00:00Z', 'en', '2 hours ago'],
  ['2025-03-04T12:00:00Z', 'en', 'a few seconds ago'],
  ['2025-03-04T12:00:00Z', 'th', 'ไม่กี่วินาทีที่แล้ว'],
  ['0000-00-00', 'en', undefined],
] as const)('at ten, news of %s in "%s" are from %s', (value, language, text) => {
  jest.useFakeTimers({ now: Date.parse('2025-03-04T10:00:00Z') });
  expect(sinceText(value, language)).toBe(text);
  jest.useRealTimers();
});
