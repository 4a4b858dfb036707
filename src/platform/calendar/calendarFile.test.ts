/*
 * Checks the calendar file line by line: the start in UTC, the escaped comma, semicolon and line
 * break of the title, and an end that is left out when it equals the start.
 */
import { calendarFile } from './calendarFile';

test('an entry keeps its instant and its signs, and has an end only when that comes later', () => {
  const start = '2025-01-31T03:00:00.000Z';
  const lines = (end: string) => calendarFile({ title: 'Heart, Clinic;\nBangkok', start, end }).split('\r\n');
  expect(lines(start)).toContain('DTSTART:20250131T030000Z');
  expect(lines(start)).toContain('SUMMARY:Heart\\, Clinic\\;\\nBangkok');
  expect(lines(start).join()).not.toContain('DTEND');
  expect(lines('2025-01-31T03:30:00.000Z')).toContain('DTEND:20250131T033000Z');
});
