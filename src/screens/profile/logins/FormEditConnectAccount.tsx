import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { FormScreen } from '@/screens/auth/components';
import { ScreenTitle } from '../components/ScreenTitle';
import { useFormEditConnectAccount } from './useFormEditConnectAccount';

const TITLES = { mobile_no: 'myProfile.edit.mobile_no', email: 'myProfile.edit.email' };

/** Asks for the phone number or the e-mail address that shall sign in. */
const FormEditConnectAccount = () => {
  const { providerType, value, change, error, save } = useFormEditConnectAccount();
  const field = { value, onChangeText: change, error, autoFocus: true, onSubmitEditing: save };
  return (
    <FormScreen
      title={<ScreenTitle title={TITLES[providerType]} />}
      footer={<Buttons.DefaultButton title="common.button.save" disabled={!value} onPress={save} />}
    >
      {providerType === 'mobile_no' ? (
        <Inputs.InputText
          {...field}
          label="login.phone"
          placeholder="login.placeholderPhone"
          keyboardType="number-pad"
          returnKeyType="done"
          autoComplete="tel-national"
          maxLength={10}
        />
      ) : (
        <Inputs.InputText
          {...field}
          label="login.email"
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

export default FormEditConnectAccount;
