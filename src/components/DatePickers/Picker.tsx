import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { formatDate } from '@/utils/date';
import { lazyView } from '@/utils/lazy';
import { Press } from '../base/Press';
import { Buttons } from '../Buttons';
import { DAYS_HEIGHT, WEEK_ROW_HEIGHT } from '../Calendar/sizes';
import { Typography } from '../Typography';
import { Choices } from './Choices';
import type { Step } from './dateParts';
import { usePicker } from './usePicker';

const Days = lazyView(async () => (await import('./Days')).Days);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  part: { minHeight: 60, alignItems: 'center', justifyContent: 'center', borderRadius: 8, borderWidth: 1 },
  body: { height: WEEK_ROW_HEIGHT + DAYS_HEIGHT },
  button: { flex: 1 },
});

const COLUMNS = { years: 3, year: 2, month: 3 };

/** Each part of the date with the step that changes it, and its share of the row. */
const PARTS: { step: Step; steps: Step[]; share: number; pattern: string; name: string }[] = [
  { step: 'day', steps: ['day'], share: 2, pattern: 'D', name: 'app.date.day' },
  { step: 'month', steps: ['month'], share: 4, pattern: 'MMMM', name: 'app.date.month' },
  { step: 'years', steps: ['years', 'year'], share: 3, pattern: 'YYYY', name: 'app.date.year' },
];

interface PickerProps {
  kept: Dayjs | null;
  isSelectFuture?: boolean;
  onConfirm: (day: Dayjs) => void;
  onCancel: () => void;
}

export const Picker = ({ kept, isSelectFuture, onConfirm, onCancel }: PickerProps) => {
  const { language, chosen, isChosen, latest, step, choices, choose, goTo } = usePicker(kept, isSelectFuture);
  return (
    <>
      <View style={styles.row}>
        {PARTS.map((part) => {
          const active = part.steps.includes(step);
          const borderColor = active ? STYLES.GREEN.PERSIAN : STYLES.GRAY.GAINSBORO_PASTEL;
          return (
            <Press
              key={part.step}
              role="tab"
              style={[styles.part, { flex: part.share, borderColor }]}
              dim={0.5}
              onPress={() => goTo(part.step)}
              aria-selected={active}
            >
              <Typography.Default title={part.name} size={STYLES.SIZE.S16} color={STYLES.GRAY.DIM_GRAY} />
              <Typography.Default
                title={part.step === 'day' && !isChosen ? '–' : formatDate(chosen, part.pattern, language)}
                size={STYLES.SIZE.S24}
                fontFamily={STYLES.FAMILY.MEDIUM}
                color={STYLES.BLUE.CERULEAN}
              />
            </Press>
          );
        })}
      </View>
      <View style={styles.body}>
        {step === 'day' ? (
          <Days chosen={chosen} isChosen={isChosen} latest={latest} onChoose={choose} />
        ) : (
          <Choices choices={choices} columns={COLUMNS[step]} onChoose={choose} />
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.button}>
          <Buttons.OutlineButton title="common.button.cancel" onPress={onCancel} />
        </View>
        <View style={styles.button}>
          <Buttons.DefaultButton title="common.button.confirm" disabled={!isChosen} onPress={() => onConfirm(chosen)} />
        </View>
      </View>
    </>
  );
};
