import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Localised } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  choice: { flexGrow: 1, flexBasis: 120 },
  // On a narrow phone the answers stand below each other before a word breaks.
  withPicture: { flexBasis: 145 },
  card: { minHeight: 56 },
  mark: { marginRight: 4 },
  title: { marginHorizontal: 6 },
});

/** How a choice looks before and after it has been made. */
export const choiceLook = (isChosen: boolean) => ({
  borderColor: isChosen ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL,
  backgroundTab: isChosen ? WHITE.AZURE : undefined,
  fontFamily: isChosen ? FAMILY.MEDIUM : undefined,
});

interface ChoiceRowProps<Key extends string> {
  label: string;
  choices: readonly ({ key: Key; img?: ReactNode } & Localised<'label'>)[];
  chosen?: Key;
  choose: (key: Key) => void;
  disabled?: boolean;
}

/** Two answers to one question, side by side. */
export const ChoiceRow = <Key extends string>({ label, choices, chosen, choose, disabled }: ChoiceRowProps<Key>) => {
  const { t, language } = useText();
  return (
    <View style={styles.row} role="radiogroup" aria-label={t(label)}>
      {choices.map(({ key, img, ...labels }) => (
        <View key={key} style={[styles.choice, !!img && styles.withPicture]}>
          <Inputs.CheckBoxImg
            type="radio"
            isLeft
            customStyle={styles.mark}
            customContainerStyle={styles.card}
            value={key === chosen}
            onPress={() => choose(key)}
            disabled={disabled}
            title={textOf(labels, 'label', language)}
            fontSize={SIZE.S21}
            customStyleTitle={styles.title}
            img={img}
            color={key === chosen ? BLUE.CERULEAN : undefined}
            {...choiceLook(key === chosen)}
          />
        </View>
      ))}
    </View>
  );
};
