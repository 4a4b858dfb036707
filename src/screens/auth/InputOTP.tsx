import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { picture } from '@/components/icons/pictures';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro, OneTimeCode } from '@/screens/shared/forms';
import { useInputOTP } from './useInputOTP';

const PICTURES = {
  phone: picture(require('@/assets/images/icons/otpPhone.png')),
  email: picture(require('@/assets/images/icons/otpEmail.png')),
  qar: picture(require('@/assets/images/mock/qarOTP.png')),
};

const SENT_TO = { phone: 'otp.phone', email: 'otp.email', qar: 'ใส่รหัส OTP ที่ส่งไปยังหมายเลขโทรศัพท์' };

const InputOTP = () => {
  const { qar, type, value, code, signIn } = useInputOTP();
  const look = qar ? 'qar' : type;
  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton
          title="common.button.confirm"
          width="100%"
          onPress={signIn}
          disabled={!code.isComplete}
          backgroundColor={qar ? STYLES.QAR.YELLOW : undefined}
        />
      }
    >
      <Intro
        aboveKeyboard
        Icon={PICTURES[look]}
        size={0.26}
        title="otp.confirmCode"
        titleColor={qar ? STYLES.BLACK : undefined}
      >
        <View
          style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8, maxWidth: '100%' }}
        >
          <Typography.Default title={SENT_TO[look]} color={STYLES.GRAY.MATTERHORN} />
          <Typography.Default
            title={value}
            fontFamily={STYLES.FAMILY.BOLD}
            color={STYLES.ORANGE.CARROT}
            textAlign="center"
            customStyle={{ maxWidth: '100%' }}
          />
        </View>
        <Typography.Default title="เพื่อให้เราช่วยยืนยันตัวตนของคุณ " color={STYLES.GRAY.MATTERHORN} textAlign="center" />
      </Intro>
      <OneTimeCode state={code} autoFocus />
    </FormScreen>
  );
};

export default InputOTP;
