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
 * A date in the device's time zone, with the month and day names of the language, as "DD MMM BBBB" (Buddhist
 * year) or "dddd, D MMMM YYYY". An absent or invalid date gives "-".
 */
export const formatDate = (value: DateValue, pattern: string, language: Language): string =>
  readDate(value)?.locale(language).format(pattern) ?? '-';
