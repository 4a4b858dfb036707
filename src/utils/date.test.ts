import { formatDate } from './date';

test.each([
  ['th', 'DD MMM YYYY HH:mm', '07 ก.พ. 2567 09:30'],
  ['th', 'dddd D MMMM YY', 'พุธ 7 กุมภาพันธ์ 67'],
  ['en', 'DD MMM YY', '07 Feb 24'],
  ['en', 'dddd D MMMM YYYY', 'Wednesday 7 February 2024'],
  ['en', 'BBBB', '2567'],
] as const)('writes a date in %s as %s', (language, pattern, text) => {
  expect(formatDate('2024-02-07T09:30:00', pattern, language)).toBe(text);
});

test.each([undefined, null, '', 'soon'])('writes no date for %p', (value) => {
  expect(formatDate(value, 'DD MMM YYYY', 'en')).toBe('-');
});
