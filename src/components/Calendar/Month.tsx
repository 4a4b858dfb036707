/*
 * Draws the grid that both calendars share: the caller's header, the names of the week days, then
 * the weeks of one month. The month is cut into rows of seven places, and each place that holds a
 * day becomes a Day. Days travel as "YYYY-MM-DD" texts, so today and the chosen day are found by
 * plain comparison, and a press turns the text into a record for the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Language } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { dayjs, formatDate } from '@/utils/date';
import { Text } from '../base/Text';
import { Typography } from '../Typography';
import type { TypographyProps } from '../Typography/Default';
import { Day } from './Day';
import { dayText } from './dayText';
import { DAYS_HEIGHT, TARGET, WEEK_ROW_HEIGHT } from './sizes';
import type { DayRecord } from './types';

/** Sunday first. */
const WEEK_DAYS: Record<Language, string[]> = {
  th: ['อา', 'จ', 'อ', 'พ', 'พฤ', 'ศ', 'ส'],
  en: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
};

const styles = StyleSheet.create({
  ground: { backgroundColor: STYLES.WHITE.WHITE },
  names: { flexDirection: 'row', height: WEEK_ROW_HEIGHT, alignItems: 'center' },
  name: {
    flex: 1,
    textAlign: 'center',
    fontFamily: STYLES.FAMILY.REGULAR,
    fontSize: STYLES.SIZE.S20,
    color: STYLES.GRAY.DARK_SHADE,
  },
  days: { minHeight: DAYS_HEIGHT },
  week: { flexDirection: 'row', height: TARGET },
  cell: { flex: 1 },
});

/** Any day of it as "YYYY-MM-DD". */
export const MonthTitle = ({ month, ...look }: { month: string } & Pick<TypographyProps, 'size' | 'color'>) => {
  const { language } = useText();
  return (
    <Typography.Default
      {...look}
      title={formatDate(month, 'MMMM YYYY', language)}
      fontFamily={STYLES.FAMILY.BOLD}
      textAlign="center"
      accessibilityRole="header"
    />
  );
};

/**
 * Reads the parts from the text itself, so no time zone can shift the day: "2025-03-05" gives
 * 2025, 3 and 5, with months counted from 1.
 */
export const recordOf = (date: string): DayRecord => {
  const [year, month, day] = date.split('-').map(Number);
  return { dateString: date, year, month, day };
};

/** The days of a month in rows from Sunday to Saturday. */
const weeksOf = (month: string): (string | undefined)[][] => {
  const first = dayjs(month).date(1);
  // Blank places before the first day count too. March 2025 starts on a Saturday: (6 + 31) / 7 is
  // rounded up to 6 rows. A February of 28 days that starts on a Sunday needs 4.
  const rows = Math.ceil((first.day() + first.daysInMonth()) / 7);
  const dayAt = (place: number) => {
    // Place 0 of March 2025 falls on 23 February and stays undefined; place 6 is 1 March.
    const day = first.add(place - first.day(), 'day');
    return day.isSame(first, 'month') ? day.format('YYYY-MM-DD') : undefined;
  };
  return Array.from({ length: rows }, (_, row) => Array.from({ length: 7 }, (__, day) => dayAt(row * 7 + day)));
};

interface MonthProps {
  /** Any day of the month that shows. */
  month: string;
  chosen?: string;
  /** Of the chosen day. */
  color: string;
  /** Tells whether a day can't be chosen. */
  isClosed: (day: string) => boolean;
  choose?: (day: DayRecord) => void;
  customStyle?: StyleProp<ViewStyle>;
  /** Stands above the days. */
  children?: ReactNode;
}

export const Month = ({ month, chosen, color, isClosed, choose, customStyle, children }: MonthProps) => {
  const { language } = useText();
  // Today at the hospital, not on the phone, which may be in another time zone.
  const today = dayText();

  // Places without a day still get an empty cell, as otherwise the first days would slide to the
  // left, under the wrong names.
  return (
    <View style={[styles.ground, customStyle]}>
      {children}
      <View style={styles.names}>
        {WEEK_DAYS[language].map((name) => (
          <Text key={name} style={styles.name}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.days} role="radiogroup">
        {weeksOf(month).map((week, row) => (
          <View key={row} style={styles.week}>
            {week.map((day, place) => (
              <View key={place} style={styles.cell}>
                {!!day && (
                  <Day
                    day={day}
                    color={color}
                    isToday={day === today}
                    isChosen={day === chosen}
                    isClosed={isClosed(day)}
                    choose={() => choose?.(recordOf(day))}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};
