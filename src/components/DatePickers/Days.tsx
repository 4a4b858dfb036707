import type { Dayjs } from 'dayjs';
import { STYLES } from '@/constants/styles';
import { readDate } from '@/utils/date';
import { dayText } from '../Calendar/dayText';
import { Month, WeekDays } from '../Calendar/Month';

interface DaysProps {
  chosen: Dayjs;
  latest?: Dayjs;
  onChoose: (choice: { day: Dayjs }) => void;
}

export const Days = ({ chosen, latest, onChoose }: DaysProps) => (
  <Month
    value={dayText(chosen)}
    maxDate={latest && dayText(latest)}
    markedDates={{ [dayText(chosen)]: { selected: true, selectedColor: STYLES.GREEN.PERSIAN } }}
    header={WeekDays}
    onDayPress={({ dateString }) => onChoose({ day: readDate(dateString) ?? chosen })}
  />
);
