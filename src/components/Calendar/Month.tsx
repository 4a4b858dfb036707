import { type ComponentType, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CalendarProps, DateData } from 'react-native-calendars';
// The package's own list of its parts would bring its agenda, its timeline and their libraries along.
import Calendar from 'react-native-calendars/src/calendar';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { formatDate } from '@/utils/date';
import { Text } from '../base/Text';
import { Typography } from '../Typography';
import type { TypographyProps } from '../Typography/Default';
import { Day } from './Day';
import { speak, WEEK_DAYS } from './locale';
import { DAYS_HEIGHT, WEEK_ROW_HEIGHT } from './sizes';

const theme = {
  calendarBackground: STYLES.WHITE.WHITE,
  weekVerticalMargin: 0,
  'stylesheet.calendar.main': { monthView: { minHeight: DAYS_HEIGHT, backgroundColor: STYLES.WHITE.WHITE } },
};

const styles = StyleSheet.create({
  week: { flexDirection: 'row', height: WEEK_ROW_HEIGHT, alignItems: 'center' },
  name: {
    flex: 1,
    textAlign: 'center',
    fontFamily: STYLES.FAMILY.REGULAR,
    fontSize: STYLES.SIZE.S20,
    color: STYLES.GRAY.DARK_SHADE,
  },
});

/** What the calendar package tells the header. */
export interface HeaderProps {
  /** The shown month, as the package's own date. */
  month: { toString(pattern: string): string };
  addMonth: (count: number) => void;
  onPressArrowLeft?: CalendarProps['onPressArrowLeft'];
  onPressArrowRight?: CalendarProps['onPressArrowRight'];
}

export const dayIn = (month: HeaderProps['month']) => month.toString('yyyy-MM-dd');

export const MonthTitle = ({
  month,
  ...look
}: Pick<HeaderProps, 'month'> & Pick<TypographyProps, 'size' | 'color'>) => {
  const { language } = useText();
  return (
    <Typography.Default
      {...look}
      title={formatDate(dayIn(month), 'MMMM YYYY', language)}
      fontFamily={STYLES.FAMILY.BOLD}
      textAlign="center"
      accessibilityRole="header"
    />
  );
};

export const WeekDays = () => {
  const { language } = useText();
  return (
    <View style={styles.week}>
      {WEEK_DAYS[language].map((name) => (
        <Text key={name} style={styles.name}>
          {name}
        </Text>
      ))}
    </View>
  );
};

type Passed = 'markedDates' | 'minDate' | 'maxDate' | 'onDayPress' | 'onPressArrowLeft' | 'onPressArrowRight';

export interface MonthProps extends Pick<CalendarProps, Passed> {
  /** The day whose month shows. */
  value: string;
  /** Draws what stands above the days, the names of the week days included. */
  header: ComponentType<HeaderProps>;
  /** Told when the person has moved to another month, not when `value` has. */
  onMonthChange?: (month: DateData) => void;
  style?: StyleProp<ViewStyle>;
}

const monthOf = (day: string) => day.slice(0, 7);

export const Month = ({ value, header, onMonthChange, ...rest }: MonthProps) => {
  const { language } = useText();
  speak(language);

  // The package also reports the month that it was given itself.
  const shown = useRef(monthOf(value));
  useEffect(() => {
    shown.current = monthOf(value);
  }, [value]);
  const report = (month: DateData) => {
    if (monthOf(month.dateString) === shown.current) return;
    shown.current = monthOf(month.dateString);
    onMonthChange?.(month);
  };

  return (
    <Calendar
      {...rest}
      initialDate={value}
      theme={theme}
      customHeader={header}
      dayComponent={Day}
      // Which days of the next month are taken is known only once that month shows.
      hideExtraDays
      onMonthChange={report}
    />
  );
};
