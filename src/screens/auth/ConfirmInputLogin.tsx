import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { ContactField, FormScreen, Intro } from '@/screens/shared/forms';
import { useConfirmInputLogin } from './useConfirmInputLogin';

const TEXTS = {
  phone: { title: 'login.confirmPhone', subtitle: 'login.plsConfirmPhoneNumber' },
  email: { title: 'login.confirmEmail', subtitle: 'login.plsConfirmEmail' },
};

/** Asks for the whole of a contact of which the person is shown a part. */
const ConfirmInputLogin = () => {
  const { type, masked, value, change, leave, isValid, isOther, requestCode } = useConfirmInputLogin();
  return (
    <FormScreen
      footer={
        <Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={requestCode} disabled={!isValid} />
      }
    >
      <Intro Icon={Icons.LoginPhoneEmail} {...TEXTS[type]}>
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
        value={value}
        onChangeText={change}
        onBlur={leave}
        onSubmitEditing={() => isValid && requestCode()}
        error={isOther && TEXTS[type].subtitle}
      />
    </FormScreen>
  );
};

export default ConfirmInputLogin;
