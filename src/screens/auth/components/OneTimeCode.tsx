import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/base/Text';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { CODE_LENGTH, type OneTimeCodeState } from './useOneTimeCode';

/** The typed text lies this far outside the boxes: wherever a finger lands, the caret stays behind the last digit. */
const OUT_OF_SIGHT = 300;

const styles = StyleSheet.create({
  field: { flexDirection: 'row', justifyContent: 'center', gap: 8, overflow: 'hidden' },
  box: {
    flex: 1,
    maxWidth: 52,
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
  below: { alignItems: 'center', marginTop: 20, gap: 4 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    minHeight: 44,
    gap: 6,
  },
  link: { textDecorationLine: 'underline', paddingHorizontal: 16, paddingVertical: 10 },
});

interface CodeFieldProps {
  code: string;
  onChange: (code: string) => void;
  autoFocus?: boolean;
}

const CodeField = ({ code, onChange, autoFocus }: CodeFieldProps) => {
  const { t } = useText();
  const [focused, setFocused] = useState(false);
  return (
    <View style={styles.field}>
      {Array.from({ length: CODE_LENGTH }, (_, place) => (
        <View
          key={place}
          style={[styles.box, place < code.length && styles.filled, focused && place === code.length && styles.next]}
        >
          <Typography.Default title={code[place]} size={STYLES.SIZE.S30} fontFamily={STYLES.FAMILY.BOLD} />
        </View>
      ))}
      <TextInput
        value={code}
        // A code may be pasted with blanks in it.
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, CODE_LENGTH))}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        autoFocus={autoFocus}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={t('otp.confirmCode')}
        style={styles.input}
      />
    </View>
  );
};

const twoDigits = (value: number): string => String(value).padStart(2, '0');

const timeOf = (seconds: number): string => `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

interface OneTimeCodeProps {
  state: OneTimeCodeState;
  autoFocus?: boolean;
}

/** The six digits of a one-time code, the way to another code, and the reference that the message names. */
export const OneTimeCode = ({ state, autoFocus }: OneTimeCodeProps) => {
  const { t } = useText();
  return (
    <View>
      <CodeField code={state.code} onChange={state.setCode} autoFocus={autoFocus} />
      <View style={styles.below}>
        <View style={styles.line}>
          {state.canResend ? (
            <Typography.Default
              title="otp.resentAgain"
              onPress={state.resend}
              color={STYLES.BLUE.CERULEAN}
              customStyle={styles.link}
            />
          ) : (
            <>
              <Typography.Default title="otp.resentAgain" color={STYLES.GRAY.MATTERHORN} />
              <Typography.Default title={timeOf(state.secondsLeft)} color={STYLES.BLUE.CERULEAN} />
              <Typography.Default title="otp.minute" color={STYLES.GRAY.MATTERHORN} />
            </>
          )}
        </View>
        <Typography.Default title={t('otp.refCode', { refOTP: state.reference })} color={STYLES.GRAY.MATTERHORN} />
      </View>
    </View>
  );
};
