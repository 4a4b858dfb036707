import { Buttons } from '@/components/Buttons';
import { picture } from '@/components/icons/pictures';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen } from './FormScreen';
import { Intro } from './Intro';
import { OneTimeCode } from './OneTimeCode';
import type { OneTimeCodeState } from './useOneTimeCode';

const SENT_TO = {
  phone: { Icon: picture(require('@/assets/images/icons/otpPhone.png')), subtitle: 'otp.phone' },
  email: { Icon: picture(require('@/assets/images/icons/otpEmail.png')), subtitle: 'otp.email' },
};

interface CodeScreenProps {
  type: keyof typeof SENT_TO;
  /** The phone number or e-mail address that got the code. */
  value?: string;
  code: OneTimeCodeState;
  onConfirm: () => unknown;
}

/** Takes the code that proves a phone number or an e-mail address. */
export const CodeScreen = ({ type, value, code, onConfirm }: CodeScreenProps) => (
  <FormScreen
    footer={
      <Buttons.DefaultButton
        title="common.button.confirm"
        width="100%"
        onPress={onConfirm}
        disabled={!code.isComplete}
      />
    }
  >
    <Intro aboveKeyboard {...SENT_TO[type]} size={0.26} title="otp.confirmCode">
      <Typography.Default
        title={value}
        size={STYLES.SIZE.S22}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.ORANGE.CARROT}
        textAlign="center"
        customStyle={{ maxWidth: '100%' }}
      />
    </Intro>
    <OneTimeCode state={code} autoFocus />
  </FormScreen>
);
