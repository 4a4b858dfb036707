import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { ContactField, FormScreen, Intro } from '@/screens/shared/forms';
import { useInputLogin } from './useInputLogin';

const TEXTS = {
  phone: { title: 'login.titleLoginPhone', subtitle: 'login.subTitleLoginPhone' },
  email: { title: 'login.titleLoginEmail', subtitle: 'login.subTitleLoginEmail' },
  forgottenPin: { title: 'otp.forgetPin', subtitle: 'otp.forgetPinDescript' },
};

const InputLogin = () => {
  const { qar, type, isForgottenPin, value, change, isValid, requestCode } = useInputLogin();
  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton
          title="common.button.confirm"
          width="100%"
          onPress={requestCode}
          disabled={!isValid}
          backgroundColor={qar ? STYLES.QAR.YELLOW : undefined}
        />
      }
    >
      <Intro
        aboveKeyboard
        Icon={Icons.LoginPhoneEmail}
        {...TEXTS[isForgottenPin ? 'forgottenPin' : type]}
        titleColor={qar ? STYLES.BLACK : undefined}
      />
      <ContactField type={type} value={value} onChangeText={change} onSubmitEditing={() => isValid && requestCode()} />
    </FormScreen>
  );
};

export default InputLogin;
