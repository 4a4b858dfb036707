import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Typography } from '../Typography';
import type { Choice } from './dateParts';

const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-between' },
  cell: { padding: 4 },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, borderWidth: 1 },
});

const colorsOf = ({ selected }: Choice) =>
  selected
    ? { backgroundColor: STYLES.GREEN.PERSIAN, borderColor: STYLES.GREEN.PERSIAN }
    : { backgroundColor: STYLES.WHITE.WHITE, borderColor: STYLES.GRAY.GAINSBORO_PASTEL };

const textColorOf = ({ selected, disabled }: Choice) => {
  if (selected) return STYLES.WHITE.WHITE;
  return disabled ? STYLES.GRAY.PINK_SWAN : STYLES.GRAY.DARK_SHADE;
};

/** Ten years stay on one line on a narrow phone, too. */
const sizeOf = (choices: Choice[]) =>
  STYLES.IS_NARROW && choices.some(({ label }) => label.length > 8) ? STYLES.SIZE.S17 : STYLES.SIZE.S20;

interface ChoicesProps {
  choices: Choice[];
  columns: number;
  onChoose: (choice: Choice) => void;
}

/** Everything in one look: nothing to scroll, nothing to turn. */
export const Choices = ({ choices, columns, onChoose }: ChoicesProps) => {
  const size = { width: `${100 / columns}%`, height: `${100 / Math.ceil(choices.length / columns)}%` } as const;
  return (
    <View style={styles.grid}>
      {choices.map((choice) => (
        <View key={choice.label} style={[styles.cell, size]}>
          <Press
            style={[styles.choice, colorsOf(choice)]}
            dim={0.5}
            disabled={choice.disabled}
            onPress={() => onChoose(choice)}
            aria-selected={choice.selected}
          >
            <Typography.Default
              title={choice.label}
              size={sizeOf(choices)}
              color={textColorOf(choice)}
              textAlign="center"
            />
          </Press>
        </View>
      ))}
    </View>
  );
};
