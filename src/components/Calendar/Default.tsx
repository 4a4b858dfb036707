import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { type HeaderProps, Month, MonthTitle, WeekDays } from './Month';
import { MonthButton } from './MonthButton';
import type { DefaultCalendarProps } from './types';
import { useDays } from './useDays';

const styles = StyleSheet.create({
  frame: { width: STYLES.DIMENSIONS_WIDTH * 0.9 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

const Header = ({ month, addMonth }: HeaderProps) => (
  <>
    <View style={styles.header}>
      <MonthButton direction="back" size={32} onPress={() => addMonth(-1)} />
      <MonthTitle month={month} size={STYLES.SIZE.S21} />
      <MonthButton direction="forward" size={32} onPress={() => addMonth(1)} />
    </View>
    <WeekDays />
  </>
);

export const Default = (props: DefaultCalendarProps) => (
  <Month
    {...useDays(props, STYLES.GREEN.PERSIAN)}
    header={Header}
    onDayPress={props.selectDay}
    onMonthChange={props.onMonthChange}
    style={[styles.frame, props.customStyle]}
  />
);
