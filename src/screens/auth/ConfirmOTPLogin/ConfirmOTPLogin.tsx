import { Buttons } from '@/components/Buttons';
import { picture } from '@/components/icons/pictures';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro, OneTimeCode } from '../components';
import { useConfirmOTPLogin } from './useConfirmOTPLogin';

const TEXTS = {
  phone: { Icon: picture(require('@/assets/images/icons/otpPhone.png')), sentTo: 'otp.phone' },
  email: { Icon: picture(require('@/assets/images/icons/otpEmail.png')), sentTo: 'otp.email' },
};

/** Takes the code that proves whose hospital record, or whose login, it is. */
const ConfirmOTPLogin = () => {
  const { type, value, code, handleConfirm } = useConfirmOTPLogin();
  const { Icon, sentTo } = TEXTS[type];
  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton
          title="common.button.confirm"
          width="100%"
          onPress={handleConfirm}
          disabled={!code.isComplete}
        />
      }
    >
      <Intro Icon={Icon} size={0.26} title="otp.confirmCode" subtitle={sentTo}>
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

export default ConfirmOTPLogin;
