import { Buttons } from '@/components/Buttons';
import { picture } from '@/components/icons/pictures';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro, OneTimeCode } from '@/screens/auth/components';
import { useConfirmOTPConnectAccount } from './useConfirmOTPConnectAccount';

const PICTURES = {
  phone: picture(require('@/assets/images/icons/otpPhone.png')),
  email: picture(require('@/assets/images/icons/otpEmail.png')),
};

const SENT_TO = { phone: 'otp.phone', email: 'otp.email' };

/** Asks for the code that proves a phone number or an e-mail address. */
const ConfirmOTPConnectAccount = () => {
  const { type, value, code, confirm } = useConfirmOTPConnectAccount();
  return (
    <FormScreen
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!code.isComplete} onPress={confirm} />}
    >
      <Intro Icon={PICTURES[type]} size={0.26} title="otp.confirmCode" subtitle={SENT_TO[type]}>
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
};

export default ConfirmOTPConnectAccount;
