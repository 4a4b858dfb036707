/*
 * Draws one day of a month as a radio button: a number inside a circle. The flags from the parent
 * settle the fill, the ink and whether a press is passed on; no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { formatDate } from '@/utils/date';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { textColor } from '../Typography/textColors';
import { TARGET } from './sizes';

const CIRCLE = 36;

const styles = StyleSheet.create({
  cell: { height: TARGET, alignItems: 'center', justifyContent: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: STYLES.FAMILY.REGULAR, fontSize: STYLES.SIZE.S20 },
});

interface DayProps {
  /** "YYYY-MM-DD" */
  day: string;
  /** While it is chosen. */
  color: string;
  isToday: boolean;
  isChosen: boolean;
  isClosed: boolean;
  choose: () => void;
}

export const Day = ({ day, color, isToday, isChosen, isClosed, choose }: DayProps) => {
  const { language } = useText();
  // A closed day is not marked even when it is the chosen one, as when the value lies before the
  // first allowed day.
  const isMarked = isChosen && !isClosed;
  let ink: string = STYLES.GRAY.DARK_SHADE;
  // The first match wins: today is white while marked, and grey rather than green while closed.
  if (isMarked) ink = STYLES.WHITE.WHITE;
  else if (isClosed) ink = STYLES.GRAY.PINK_SWAN;
  else if (isToday) ink = textColor(STYLES.GREEN.PERSIAN);
  // Pressing the chosen day again reports nothing, since it gets no handler.
  return (
    <Press
      role="radio"
      aria-checked={isMarked}
      aria-label={formatDate(day, 'dddd D MMMM YYYY', language)}
      style={styles.cell}
      dim={0.5}
      disabled={isClosed}
      onPress={isChosen ? undefined : choose}
    >
      <View style={[styles.circle, isMarked && { backgroundColor: color }]}>
        <Text style={[styles.number, { color: ink }]}>{Number(day.slice(-2))}</Text>
      </View>
    </Press>
  );
};
