import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { ContactField, FormScreen, Intro } from '@/screens/shared/forms';
import { otpRequest } from '@/screens/shared/forms/oneTimeCodes';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { useWayOut } from '@/store/loaders/signInMarks';
import { setForgetPin } from '@/store/signIn';
import { useAppNavigation } from '@/utils/navigation';
import { regexPhone } from '@/utils/patterns';

/** Asks for the phone number that becomes a way to sign in. */
const ConnectInputLoginVt2 = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const request = useRequest();
  const [value, setValue] = useState('');
  const isValid = regexPhone.test(value);
  useWayOut(() => dispatch(setForgetPin(false)));

  const requestCode = async () => {
    const reply = await request(() => LoginService.POST_OTP(otpRequest('phone', value)));
    if (!reply?.success) return;
    navigate(ROUTER_PATH.AUTH_STACK.CONNECT_INPUT_OTP_VT2, { value, refCode: reply.data?.ref_no });
    setValue('');
  };

  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={requestCode} disabled={!isValid} />
      }
    >
      <Intro
        aboveKeyboard
        Icon={Icons.LoginPhoneEmail}
        title="login.connectPhoneVt2"
        subtitle="login.plsInputPhoneVt2"
      />
      <ContactField
        type="phone"
        value={value}
        onChangeText={setValue}
        onSubmitEditing={() => isValid && requestCode()}
      />
    </FormScreen>
  );
};

export default ConnectInputLoginVt2;
