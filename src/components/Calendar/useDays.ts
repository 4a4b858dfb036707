import { useState } from 'react';
import type { CalendarProps as PackageProps } from 'react-native-calendars';
import { dayjs } from '@/utils/date';
import { dayText } from './dayText';
import type { CalendarProps } from './types';

type Marked = NonNullable<PackageProps['markedDates']>;

const UNAVAILABLE = { disabled: true, disableTouchEvent: true };

/** The chosen day, the first allowed day and how each special day looks. */
export const useDays = ({ value, minDate, disabledDate }: CalendarProps, selectedColor: string) => {
  const [unavailable] = useState<Marked>(() =>
    Object.fromEntries((disabledDate ?? []).map((day) => [day, UNAVAILABLE])),
  );
  const first = minDate || dayText();
  const chosen = dayText(value);
  const today = dayjs().format('YYYY-MM-DD');
  const markedDates: Marked = {
    // The package never greys out the phone's own today.
    ...(today < first && { [today]: UNAVAILABLE }),
    [chosen]: { selected: true, disableTouchEvent: true, selectedColor },
    ...unavailable,
  };
  return { value: chosen, minDate: first, markedDates };
};
