import type { Dayjs } from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DayRecord {
  /** "YYYY-MM-DD" */
  dateString: string;
  year: number;
  /** 1 to 12 */
  month: number;
  day: number;
}

export interface CalendarProps {
  /** The chosen day as "YYYY-MM-DD"; its month shows first. Today when absent. */
  value?: string;
  /** The first day that can be chosen. Today when absent. */
  minDate?: string;
  /** Days that can't be chosen. */
  disabledDate?: string[];
  selectDay?: (day: DayRecord) => void;
  customStyle?: StyleProp<ViewStyle>;
}

export interface DefaultCalendarProps extends CalendarProps {
  /** Any day of the month that shows. Without it, the arrows turn the pages by themselves. */
  month?: string;
  /** Told the first day of the month to which the person has moved, or wants to. */
  onMonthChange?: (month: DayRecord) => void;
}

export interface CustomCalendarProps extends CalendarProps {
  /** The arrows tell a date in the wanted month, and leave it to the caller to show that month. */
  onMonthChange?: (month: Dayjs) => void;
}
