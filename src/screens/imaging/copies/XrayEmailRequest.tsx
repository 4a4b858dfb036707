import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';
import { regexEmail } from '@/utils/patterns';
import { FormScreen } from '../../auth/components';
import { ScreenTitle } from '../../profile/components/ScreenTitle';
import { useCopyRequest } from './useCopyRequest';

const checkEmail = (email: string): string => {
  if (!email) return 'required';
  return regexEmail.test(email) ? '' : 'myhealth.myImage.form.errorEmail';
};

/** Where the images are sent. */
const XrayEmailRequest = () => {
  const [email, setEmail] = useState('');
  const { navigate } = useAppNavigation();
  const [isChecked, setChecked] = useState(false);
  const requestCopy = useCopyRequest();

  const handleFormSubmit = async () => {
    setChecked(true);
    if (checkEmail(email) || !(await requestCopy({ type: 'email', email }))) return;
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.EMAIL_REQUEST_SUCCESS);
  };

  return (
    <FormScreen
      title={<ScreenTitle title="myhealth.myImage.requestXrayImageInformationviaEmail" />}
      footer={<Buttons.DefaultButton title="common.button.confirm" onPress={handleFormSubmit} />}
    >
      <Inputs.InputText
        label="myhealth.myImage.form.email"
        placeholder="myhealth.myImage.form.emailPlaceholder"
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        returnKeyType="done"
        value={email}
        onChangeText={setEmail}
        error={isChecked && checkEmail(email)}
      />
    </FormScreen>
  );
};

export default XrayEmailRequest;
