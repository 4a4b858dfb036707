import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { dayjs } from '@/utils/date';
import { dayIn, type HeaderProps, Month, MonthTitle, WeekDays } from './Month';
import { MonthButton } from './MonthButton';
import { CUSTOM_HEADER_PADDING } from './sizes';
import type { CustomCalendarProps } from './types';
import { useDays } from './useDays';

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

const Header = ({ month, onPressArrowLeft, onPressArrowRight }: HeaderProps) => (
  <>
    <View style={styles.header}>
      <MonthTitle month={month} size={STYLES.SIZE.S28} color={BLUE} />
      <View style={styles.arrows}>
        <MonthButton thin direction="back" size={25} onPress={() => onPressArrowLeft?.(() => {}, month)} />
        <MonthButton thin direction="forward" size={25} onPress={() => onPressArrowRight?.(() => {}, month)} />
      </View>
    </View>
    <WeekDays />
  </>
);

/** Shows the month of `value`: its arrows only say which month the person wants. */
export const CustomCalendar = (props: CustomCalendarProps) => {
  const ask = (months: number) => (_move: () => void, month?: HeaderProps['month']) => {
    if (month) props.onMonthChange?.(dayjs(dayIn(month)).add(months, 'month'));
  };
  return (
    <Month
      {...useDays(props, BLUE)}
      header={Header}
      onPressArrowLeft={ask(-1)}
      onPressArrowRight={ask(1)}
      onDayPress={props.selectDay}
      onMonthChange={props.onMonthChange}
      style={[styles.frame, props.customStyle]}
    />
  );
};
