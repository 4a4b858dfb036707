import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { STYLES } from '@/constants/styles';
import { type DateValue, readDate } from '@/utils/date';
import { CardWindow } from '../modals/Window';
import { Picker } from './Picker';

export interface DatePickersProps {
  isOpen?: boolean;
  /** Where the picker first opens. Afterwards it opens on the day that was last confirmed. */
  date?: DateValue;
  /** On: no day after today. */
  isSelectFuture?: boolean;
  callback: (date: Date) => void;
  onClose: () => void;
}

const styles = StyleSheet.create({
  card: { width: STYLES.DIMENSIONS_WIDTH - 32, maxHeight: '100%', padding: 16, gap: 16, alignItems: 'stretch' },
});

/** Midday, so that the day stays the same in whatever time zone the date is written. */
const MIDDAY = 12;

export const DatePickers = ({ isOpen, date, isSelectFuture, callback, onClose }: DatePickersProps) => {
  const [kept, setKept] = useState(() => readDate(date));
  return (
    <CardWindow isOpen={!!isOpen} onPressOutside={onClose} onBack={onClose} style={styles.card}>
      <Picker
        kept={kept}
        isSelectFuture={isSelectFuture}
        onCancel={onClose}
        onConfirm={(day) => {
          const confirmed = day.startOf('day').hour(MIDDAY);
          setKept(confirmed);
          callback(confirmed.toDate());
          onClose();
        }}
      />
    </CardWindow>
  );
};
