import { Buttons } from '@/components/Buttons';
import { picture } from '@/components/icons/pictures';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro, OneTimeCode } from './components';
import { useConnectInputOTPPhoneVt2 } from './useConnectInputOTPPhoneVt2';

const OtpPhone = picture(require('@/assets/images/icons/otpPhone.png'));

const ConnectInputOTPPhoneVt2 = () => {
  const { value, code, handleConfirm } = useConnectInputOTPPhoneVt2();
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
      <Intro Icon={OtpPhone} size={0.26} title="otp.confirmCode" subtitle="otp.phone">
        <Typography.Default
          title={value}
          size={STYLES.SIZE.S22}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.ORANGE.CARROT}
        />
      </Intro>
      <OneTimeCode state={code} autoFocus />
    </FormScreen>
  );
};

export default ConnectInputOTPPhoneVt2;
