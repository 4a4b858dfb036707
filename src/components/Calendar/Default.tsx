/*
 * Draws a month page that can turn by itself. The month comes from the caller when given,
 * otherwise from the last move of the arrows, and that move counts only as long as the chosen day
 * stays the same.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { dayjs } from '@/utils/date';
import { dayText } from './dayText';
import { isClosedIn } from './isClosed';
import { Month, MonthTitle, recordOf } from './Month';
import { MonthButton } from './MonthButton';
import type { DefaultCalendarProps } from './types';

const styles = StyleSheet.create({
  frame: { width: STYLES.DIMENSIONS_WIDTH * 0.9 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

export const Default = ({ onMonthChange, ...props }: DefaultCalendarProps) => {
  const chosen = dayText(props.value);
  /** Where the person has moved from the month of this day. */
  const [moved, setMoved] = useState({ from: chosen, to: chosen });
  // If 2025-03-05 is chosen and the arrows lead to 2025-05-01, May shows. Once the value becomes
  // 2025-04-10, `from` no longer matches and April shows, without an effect to reset the state.
  const month = props.month ?? (moved.from === chosen ? moved.to : chosen);

  const move = (months: number) => {
    // Goes to the first of the month before stepping, so from 2025-03-05 forward gives 2025-04-01.
    const to = dayjs(month).date(1).add(months, 'month').format('YYYY-MM-DD');
    setMoved({ from: chosen, to });
    onMonthChange?.(recordOf(to));
  };

  return (
    <Month
      month={month}
      chosen={chosen}
      color={STYLES.GREEN.PERSIAN}
      isClosed={isClosedIn(props)}
      choose={props.selectDay}
      customStyle={[styles.frame, props.customStyle]}
    >
      <View style={styles.header}>
        <MonthButton direction="back" size={32} onPress={() => move(-1)} />
        <MonthTitle month={month} size={STYLES.SIZE.S21} />
        <MonthButton direction="forward" size={32} onPress={() => move(1)} />
      </View>
    </Month>
  );
};
