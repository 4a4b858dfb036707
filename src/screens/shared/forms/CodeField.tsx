import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { TextInput } from '@/components/base/Text';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

/** The typed text lies this far outside the boxes: wherever a finger lands, the caret stays behind the last digit. */
const OUT_OF_SIGHT = 300;

const styles = StyleSheet.create({
  field: { flexDirection: 'row', justifyContent: 'center', gap: 8, overflow: 'hidden' },
  box: {
    // Not `flex` up to a greatest width: with borders of two widths a phone makes lines of the boxes.
    width: 52,
    flexShrink: 1,
    height: 56,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: STYLES.GRAY.VERY_LIGHT,
    backgroundColor: STYLES.WHITE.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderColor: STYLES.GREEN.PERSIAN },
  next: { borderWidth: 2, borderColor: STYLES.BLUE.CERULEAN },
  input: { position: 'absolute', top: 0, bottom: 0, left: -OUT_OF_SIGHT, right: 0, fontSize: 16, outlineWidth: 0 },
});

interface CodeFieldProps extends Pick<
  TextInputProps,
  'keyboardType' | 'autoComplete' | 'textContentType' | 'autoCapitalize' | 'autoCorrect' | 'autoFocus'
> {
  code: string;
  length: number;
  /** Gets the text as typed or pasted. */
  onChange: (text: string) => void;
  /** What a screen reader says. */
  label: string;
}

/** A box for each character of a code. */
export const CodeField = ({ code, length, onChange, label, ...keyboard }: CodeFieldProps) => {
  const { t } = useText();
  const [focused, setFocused] = useState(false);
  return (
    <View style={styles.field}>
      {Array.from({ length }, (_, place) => (
        <View
          key={place}
          style={[styles.box, place < code.length && styles.filled, focused && place === code.length && styles.next]}
        >
          <Typography.Default title={code[place]} size={STYLES.SIZE.S30} fontFamily={STYLES.FAMILY.BOLD} />
        </View>
      ))}
      <TextInput
        {...keyboard}
        value={code}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={t(label)}
        style={styles.input}
      />
    </View>
  );
};
