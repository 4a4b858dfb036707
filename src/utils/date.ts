import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/th';
import buddhistEra from 'dayjs/plugin/buddhistEra';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import type { Language } from '@/constants/languages';

dayjs.extend(buddhistEra);
dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(relativeTime);
dayjs.extend(duration);

export { dayjs };
export type DateValue = ConfigType;

/** Null for what is absent or no date: the library itself would take an absent one for now. */
export const readDate = (value: DateValue): Dayjs | null => {
  if (value === null || value === undefined || value === '') return null;
  const date = dayjs(value);
  return date.isValid() ? date : null;
};

/**
 * A date in the device's time zone and in the language's words, as "dddd, D MMMM YYYY". Thai readers count the years
 * of the Buddhist era. An absent or invalid date gives "-".
 */
export const formatDate = (value: DateValue, pattern: string, language: Language): string =>
  readDate(value)
    ?.locale(language)
    .format(language === 'th' ? pattern.replaceAll('Y', 'B') : pattern) ?? '-';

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
