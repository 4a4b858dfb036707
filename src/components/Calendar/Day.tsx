import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { formatDate } from '@/utils/date';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { textColor } from '../Typography/textColors';
import { TARGET } from './sizes';

const CIRCLE = 36;

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', height: TARGET, alignItems: 'center', justifyContent: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: STYLES.FAMILY.REGULAR, fontSize: STYLES.SIZE.S20 },
});

interface DayMarking {
  selected?: boolean;
  selectedColor?: string;
  disabled?: boolean;
  disableTouchEvent?: boolean;
}

interface DayProps {
  date?: DateData;
  state?: 'selected' | 'disabled' | 'inactive' | 'today' | '';
  marking?: DayMarking;
  onPress?: (date?: DateData) => void;
}

const colorOf = ({ state, marking }: DayProps) => {
  if (marking?.selected) return STYLES.WHITE.WHITE;
  if (marking?.disabled || state === 'disabled') return STYLES.GRAY.PINK_SWAN;
  return state === 'today' ? textColor(STYLES.GREEN.PERSIAN) : STYLES.GRAY.DARK_SHADE;
};

export const Day = memo((props: DayProps) => {
  const { date, state, marking = {}, onPress } = props;
  const { language } = useText();
  if (!date) return null;
  const unavailable = marking.disabled || state === 'disabled';
  return (
    <Press
      style={styles.cell}
      dim={0.5}
      disabled={unavailable || marking.disableTouchEvent}
      onPress={() => onPress?.(date)}
      aria-label={formatDate(date.dateString, 'dddd D MMMM YYYY', language)}
      aria-selected={!!marking.selected && !unavailable}
    >
      <View style={[styles.circle, marking.selected && { backgroundColor: marking.selectedColor }]}>
        <Text style={[styles.number, { color: colorOf(props) }]}>{date.day}</Text>
      </View>
    </Press>
  );
});
Day.displayName = 'Day';
