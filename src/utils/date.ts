import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/th';
import buddhistEra from 'dayjs/plugin/buddhistEra';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import type { Language } from '@/constants/languages';
import { serverNow } from './serverTime';

dayjs.extend(buddhistEra);
dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(relativeTime);
dayjs.extend(duration);

export { dayjs };
export type DateValue = ConfigType;

/** A database may write "+07" for "+07:00", and phones read that as no date. */
const SHORT_ZONE = /(\d\d:\d\d\S*?)\s*([+-]\d\d)$/;

/** Null for what is absent or no date: the library itself would take an absent one for now. */
export const readDate = (value: DateValue): Dayjs | null => {
  if (value === null || value === undefined || value === '') return null;
  // A database's way to say that there is none; the library makes it a day of 1899.
  if (typeof value === 'string' && value.startsWith('0000-')) return null;
  const date = dayjs(typeof value === 'string' ? value.replace(SHORT_ZONE, '$1$2:00') : value);
  return date.isValid() ? date : null;
};

/** Thailand has no summer time. */
const HOSPITAL_AHEAD_HOURS = 7;
const NAMES_A_ZONE = /\d\d:\d\d.*(Z|[+-]\d\d(:?\d\d)?)$/i;

const onHospitalClock = (moment: number): Dayjs => dayjs.utc(moment).add(HOSPITAL_AHEAD_HOURS, 'hour');

/** What the hospital's clock and calendar show now, wherever the phone is. To be read, not to be counted from. */
export const hospitalNow = (): Dayjs => onHospitalClock(serverNow());

/**
 * A server's time as the hospital's clock shows it: to be read, not to be counted from. A text without a zone has been
 * read there already, and a date that the app has made itself stays as the phone shows it.
 */
export const atHospital = (value: DateValue): Dayjs | null => {
  const date = readDate(value);
  return date && typeof value === 'string' && NAMES_A_ZONE.test(value) ? onHospitalClock(date.valueOf()) : date;
};

/** "YYYY-MM-DD" */
export const dayAtHospital = (value: DateValue): string | undefined => atHospital(value)?.format('YYYY-MM-DD');

/**
 * A date by the hospital's clock and in the language's words, as "dddd, D MMMM YYYY". Thai readers count the years of
 * the Buddhist era. An absent or invalid date gives "-".
 */
export const formatDate = (value: DateValue, pattern: string, language: Language): string =>
  atHospital(value)
    ?.locale(language)
    .format(language === 'th' ? pattern.replaceAll('Y', 'B') : pattern) ?? '-';

/** "2 hours ago". News never come from the future: a clock that differs a little makes them new. */
export const sinceText = (value: DateValue, language: Language): string | undefined => {
  const moment = readDate(value);
  const now = dayjs(serverNow());
  return moment ? (moment.isAfter(now) ? now : moment).locale(language).from(now) : undefined;
};

const written = (pattern: string) => (value: DateValue, language: Language) => formatDate(value, pattern, language);

/** "07 Feb 2024" */
export const dateText = written('DD MMM YYYY');
/** "07 Feb 2024 09:30" */
export const dateTimeText = written('DD MMM YYYY HH:mm');
/** "Feb 2024", below the large figures of a day. */
export const monthText = written('MMM YYYY');
export const yearText = written('YYYY');
/** "07 February 2024": a birthday, the day of a visit. */
export const longDateText = written('DD MMMM YYYY');
/** "07 Feb 24", for narrow columns. */
export const shortDateText = written('DD MMM YY');
/** "07/02/2024" */
export const dateInDigits = written('DD/MM/YYYY');
