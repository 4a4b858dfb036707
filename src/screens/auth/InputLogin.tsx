import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro } from './components';
import { useInputLogin } from './useInputLogin';

const TEXTS = {
  phone: { title: 'login.titleLoginPhone', subtitle: 'login.subTitleLoginPhone' },
  email: { title: 'login.titleLoginEmail', subtitle: 'login.subTitleLoginEmail' },
  forgottenPin: { title: 'otp.forgetPin', subtitle: 'otp.forgetPinDescript' },
};

const InputLogin = () => {
  const { qar, type, isForgottenPin, value, change, isValid, requestCode } = useInputLogin();
  const field = { value, onChangeText: change, autoFocus: true, onSubmitEditing: () => isValid && requestCode() };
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
        Icon={Icons.LoginPhoneEmail}
        {...TEXTS[isForgottenPin ? 'forgottenPin' : type]}
        titleColor={qar ? STYLES.BLACK : undefined}
      />
      {type === 'phone' ? (
        <Inputs.InputText
          {...field}
          label="login.phone"
          placeholder="login.placeholderPhone"
          keyboardType="number-pad"
          autoComplete="tel-national"
          maxLength={10}
        />
      ) : (
        <Inputs.InputText
          {...field}
          placeholder="login.placeholderEmail"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
        />
      )}
    </FormScreen>
  );
};

export default InputLogin;
