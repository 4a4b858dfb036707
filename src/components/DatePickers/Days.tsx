import type { Dayjs } from 'dayjs';
import { STYLES } from '@/constants/styles';
import { readDate } from '@/utils/date';
import { dayText } from '../Calendar/dayText';
import { Month } from '../Calendar/Month';

interface DaysProps {
  chosen: Dayjs;
  /** Before a day is pressed none stands out: it would look like an answer. */
  isChosen: boolean;
  latest?: Dayjs;
  onChoose: (choice: { day: Dayjs }) => void;
}

export const Days = ({ chosen, isChosen, latest, onChoose }: DaysProps) => (
  <Month
    month={dayText(chosen)}
    chosen={isChosen ? dayText(chosen) : undefined}
    color={STYLES.GREEN.PERSIAN}
    isClosed={(day) => !!latest && day > dayText(latest)}
    choose={({ dateString }) => onChoose({ day: readDate(dateString) ?? chosen })}
  />
);
