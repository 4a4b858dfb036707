import type { CalendarEntry } from './types';

/** "2025-01-31T03:00:00.000Z" as calendar files write it: "20250131T030000Z". */
const instant = (date: string): string => new Date(date).toISOString().replace(/[-:]|\.\d+/g, '');

const escaped = (text: string): string => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** An entry as a file that every calendar program opens. */
export const calendarFile = ({ title, start, end }: CalendarEntry, now = new Date()): string => {
  const [from, until] = [instant(start), instant(end)];
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Vitaro//Appointments//EN',
    'BEGIN:VEVENT',
    `UID:${from}-${now.getTime()}@vitaro`,
    `DTSTAMP:${instant(now.toISOString())}`,
    `DTSTART:${from}`,
    // An end may only come later than the start.
    ...(until > from ? [`DTEND:${until}`] : []),
    `SUMMARY:${escaped(title)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
};
