/*
 * Shows one form for either kind of contact, with the texts and the field type picked by
 * `providerType`. The hook holds the value, the error and the saving.
 */
import { Buttons } from '@/components/Buttons';
import { ContactField, FormScreen } from '@/screens/shared/forms';
import { CONTACT_TYPES } from './contactTypes';
import { useFormEditConnectAccount } from './useFormEditConnectAccount';

const TITLES = { mobile_no: 'myProfile.edit.mobile_no', email: 'myProfile.edit.email' };

const LABELS = { mobile_no: 'login.phone', email: 'login.email' };

/** Asks for the phone number or the e-mail address that shall sign in. */
const FormEditConnectAccount = () => {
  // The keyboard's submit key calls `save` too, and the disabled button does not cover that path.
  // Checks on the value therefore belong in the hook.
  const { providerType, value, change, error, save } = useFormEditConnectAccount();
  return (
    <FormScreen
      title={TITLES[providerType]}
      footer={<Buttons.DefaultButton title="common.button.save" disabled={!value} onPress={save} />}
    >
      <ContactField
        type={CONTACT_TYPES[providerType]}
        label={LABELS[providerType]}
        value={value}
        onChangeText={change}
        onSubmitEditing={save}
        error={error}
      />
    </FormScreen>
  );
};

export default FormEditConnectAccount;
