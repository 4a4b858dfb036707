import { dayText } from './dayText';
import type { CalendarProps } from './types';

/** Closed are the days before the first allowed one, and those that the caller names. */
export const isClosedIn =
  ({ minDate, disabledDate }: CalendarProps) =>
  (day: string): boolean =>
    day < (minDate || dayText()) || !!disabledDate?.includes(day);
