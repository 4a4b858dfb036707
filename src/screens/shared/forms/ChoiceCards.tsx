import { StyleSheet, View } from 'react-native';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 10 },
});

interface ChoiceCardsProps<Value> {
  choices: readonly { value: Value; title: string }[];
  chosen?: string | null;
  onChoose: (value: Value) => void;
  disabled?: boolean;
  /** Short answers stand side by side. */
  isRow?: boolean;
  /** The least height of each. */
  height?: number;
}

/** One of a few answers, all in sight. */
export const ChoiceCards = <Value extends string>(props: ChoiceCardsProps<Value>) => (
  <View style={props.isRow ? styles.row : styles.column} role="radiogroup">
    {props.choices.map(({ value, title }) => {
      const isChosen = value === props.chosen;
      const titleColor = isChosen ? BLUE.CERULEAN : GRAY.DARK_SHADE;
      return (
        <View key={value} style={props.isRow && { flex: 1 }}>
          <Inputs.CheckBox
            type="radio"
            value={isChosen}
            title={title}
            onPress={() => props.onChoose(value)}
            disabled={props.disabled}
            width="100%"
            height={props.height ?? 50}
            numberOfLines={2}
            fontFamily={isChosen ? FAMILY.BOLD : FAMILY.REGULAR}
            color={props.disabled ? undefined : titleColor}
            borderColorItem={isChosen ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
            borderColorRadio={isChosen ? ORANGE.YELLOW : GRAY.GAINSBORO_PASTEL}
          />
        </View>
      );
    })}
  </View>
);
