import { useState } from 'react';
import { dayText } from './dayText';
import type { CalendarProps } from './types';

/** Closed are the days before the first allowed one, and those that were taken when the calendar opened. */
export const useClosedDays = ({ minDate, disabledDate }: CalendarProps) => {
  const [taken] = useState(disabledDate);
  const first = minDate || dayText();
  return (day: string): boolean => day < first || !!taken?.includes(day);
};
