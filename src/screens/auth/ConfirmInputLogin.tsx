import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { AskUs, ContactField, FormScreen, Intro } from '@/screens/shared/forms';
import { useConfirmInputLogin } from './useConfirmInputLogin';

/** Whose contact it is: the one that a hospital holds, or the login's own. */
const TEXTS = {
  record: {
    phone: { title: 'login.confirmPhone', subtitle: 'login.plsConfirmPhoneNumber' },
    email: { title: 'login.confirmEmail', subtitle: 'login.plsConfirmEmail' },
  },
  login: {
    phone: { title: 'otp.forgetPin', subtitle: 'otp.forgetPinDescript' },
    email: { title: 'otp.forgetPin', subtitle: 'app.signIn.newPinByEmail' },
  },
};

const OTHER_LOGIN = { phone: 'app.signIn.otherPhone', email: 'app.signIn.otherEmail' };

/** Asks for the whole of a contact of which the person is shown a part. */
const ConfirmInputLogin = () => {
  const { type, isForgottenPin, masked, value, change, leave, isValid, isLandline, isOther, requestCode, contactUs } =
    useConfirmInputLogin();
  const texts = TEXTS[isForgottenPin ? 'login' : 'record'][type];
  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={requestCode} disabled={!isValid} />
      }
    >
      <Intro aboveKeyboard Icon={Icons.LoginPhoneEmail} {...texts}>
        <Typography.Default
          title={masked}
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.ORANGE.CARROT}
          textAlign="center"
          customStyle={{ maxWidth: '100%' }}
        />
      </Intro>
      <ContactField
        type={type}
        // A hospital may know a number of any country.
        {...(type === 'phone' && { kind: 'phoneToCall', maxLength: undefined })}
        value={value}
        onChangeText={change}
        onBlur={leave}
        onSubmitEditing={() => isValid && requestCode()}
        error={isLandline ? 'app.record.noMobile' : isOther && (isForgottenPin ? OTHER_LOGIN[type] : texts.subtitle)}
      />
      {/* Also for whoever knows the number, and no longer has it. */}
      <AskUs onPress={contactUs} />
    </FormScreen>
  );
};

export default ConfirmInputLogin;
