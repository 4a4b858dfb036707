import type { Dayjs } from 'dayjs';
import { STYLES } from '@/constants/styles';
import { readDate } from '@/utils/date';
import { dayText } from '../Calendar/dayText';
import { Month, WeekDays } from '../Calendar/Month';

interface DaysProps {
  chosen: Dayjs;
  /** Before a day is pressed none stands out: it would look like an answer. */
  isChosen: boolean;
  latest?: Dayjs;
  onChoose: (choice: { day: Dayjs }) => void;
}

export const Days = ({ chosen, isChosen, latest, onChoose }: DaysProps) => (
  <Month
    value={dayText(chosen)}
    maxDate={latest && dayText(latest)}
    markedDates={isChosen ? { [dayText(chosen)]: { selected: true, selectedColor: STYLES.GREEN.PERSIAN } } : undefined}
    header={WeekDays}
    onDayPress={({ dateString }) => onChoose({ day: readDate(dateString) ?? chosen })}
  />
);
