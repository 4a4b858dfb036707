/*
 * Draws a framed month page that follows the chosen day alone. The value becomes one day text,
 * used both to pick the month and to mark the day, so this component keeps no state. A press on an
 * arrow goes out through the month callback, and the page turns once the caller passes a new value
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { dayjs } from '@/utils/date';
import { dayText } from './dayText';
import { isClosedIn } from './isClosed';
import { Month, MonthTitle } from './Month';
import { MonthButton } from './MonthButton';
import { CUSTOM_HEADER_PADDING } from './sizes';
import type { CustomCalendarProps } from './types';

const BLUE = 'rgba(60, 127, 160, 1)';

const styles = StyleSheet.create({
  frame: {
    width: STYLES.DIMENSIONS_WIDTH * 0.9,
    borderWidth: 1,
    borderColor: 'rgba(218, 218, 218, 1)',
    borderRadius: 8,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: CUSTOM_HEADER_PADDING,
  },
  arrows: { flexDirection: 'row' },
});

/** Shows the month of `value`: its arrows only say which month the person wants. */
export const CustomCalendar = ({ onMonthChange, ...props }: CustomCalendarProps) => {
  const chosen = dayText(props.value);
  // Counts from the chosen day, and dayjs holds the result inside the wanted month: from
  // 2025-01-31, one month forward is 2025-02-28, not a day in March.
  const ask = (months: number) => onMonthChange?.(dayjs(chosen).add(months, 'month'));
  return (
    <Month
      month={chosen}
      chosen={chosen}
      color={BLUE}
      isClosed={isClosedIn(props)}
      choose={props.selectDay}
      customStyle={[styles.frame, props.customStyle]}
    >
      <View style={styles.header}>
        <MonthTitle month={chosen} size={STYLES.SIZE.S28} color={BLUE} />
        <View style={styles.arrows}>
          <MonthButton thin direction="back" size={25} onPress={() => ask(-1)} />
          <MonthButton thin direction="forward" size={25} onPress={() => ask(1)} />
        </View>
      </View>
    </Month>
  );
};
