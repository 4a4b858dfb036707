import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { type DateValue, readDate } from '@/utils/date';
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
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: STYLES.GRAY.SHADOW_BACK },
});

/** Midday, so that the day stays the same in whatever time zone the date is written. */
const MIDDAY = 12;

export const DatePickers = ({ isOpen, date, isSelectFuture, callback, onClose }: DatePickersProps) => {
  const [kept, setKept] = useState(() => readDate(date));
  return (
    <Modal visible={!!isOpen} transparent animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.ground}>
        <Pressable style={styles.backdrop} onPress={onClose} aria-hidden />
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
      </View>
    </Modal>
  );
};
