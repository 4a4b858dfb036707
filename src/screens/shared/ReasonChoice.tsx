import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox';
import { Inputs } from '@/components/Inputs';
import type { InputTextProps } from '@/components/Inputs/InputText';
import { STYLES } from '@/constants/styles';

const { BLACK, FAMILY, GRAY } = STYLES;

const styles = StyleSheet.create({
  row: { minHeight: 64, justifyContent: 'center', paddingVertical: 8, gap: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: GRAY.GAINSBORO },
});

interface ReasonChoiceProps<Reason> extends Pick<InputTextProps, 'onFocus' | 'onBlur'> {
  reasons: readonly Reason[];
  titleOf: (reason: Reason) => string | null | undefined;
  /** The one that the person words. */
  isOther: (reason: Reason) => boolean;
  chosen?: Reason;
  onChoose: (reason: Reason) => void;
  text: string;
  onText: (text: string) => void;
}

/** Why the person does something, in given words or in words of one's own. */
export const ReasonChoice = <Reason extends { id: number | string }>(props: ReasonChoiceProps<Reason>) => {
  const { reasons, chosen } = props;
  return (
    <View role="radiogroup">
      {reasons.map((reason, index) => {
        const isChosen = reason.id === chosen?.id;
        return (
          <View key={reason.id} style={[styles.row, index < reasons.length - 1 && styles.divided]}>
            <Checkbox.Default
              type="radio"
              text={props.titleOf(reason)}
              value={isChosen}
              onPress={() => props.onChoose(reason)}
              fontFamilyText={isChosen ? FAMILY.BOLD : FAMILY.MEDIUM}
              colorText={isChosen ? BLACK : GRAY.DARK_SHADE}
            />
            {props.isOther(reason) && (
              <Inputs.InputText
                multiline
                height={STYLES.DIMENSIONS_WIDTH * 0.3}
                placeholder="common.pleaseSpecify"
                value={props.text}
                onChangeText={props.onText}
                onFocus={props.onFocus}
                onBlur={props.onBlur}
                editable={isChosen}
                customArea={!isChosen && { backgroundColor: GRAY.BLACK_HAZE }}
              />
            )}
          </View>
        );
      })}
    </View>
  );
};
