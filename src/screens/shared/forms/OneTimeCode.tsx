import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { CodeField } from './CodeField';
import { CODE_LENGTH, type OneTimeCodeState } from './useOneTimeCode';

const styles = StyleSheet.create({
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
      <CodeField
        code={state.code}
        length={CODE_LENGTH}
        onChange={state.setCode}
        label="otp.confirmCode"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        autoFocus={autoFocus}
      />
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
