import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { ChoiceCards, FormScreen, TextLink } from '@/screens/shared/forms';
import { ConfirmButton, type IdKind, PersonFields } from '@/screens/shared/personForm';
import { useInputCidPassport } from './useInputCidPassport';

const { GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({ hint: { marginTop: 4 } });

const KINDS: { value: IdKind; title: string }[] = [
  { value: 'cid', title: 'login.idCard' },
  { value: 'passport', title: 'login.passportNumber' },
];

const ID_TEXTS = {
  cid: { label: 'login.idCard', placeholder: 'login.idCard', hint: 'login.plsEnterCid' },
  passport: { label: 'login.passportNumber', placeholder: 'login.enterPassport', hint: 'login.plsEnterPassport' },
};

/** Asks who somebody is whom the server knows by a login alone. */
const InputCidPassport = () => {
  const screen = useInputCidPassport();
  const { form } = screen;
  const { idKind } = form.person;
  const { hint, ...idTexts } = ID_TEXTS[idKind];
  return (
    <FormScreen
      scrollRef={form.scrollRef}
      onPress={screen.handlePressBack}
      title="login.register"
      detail="login.chooseTypeRegister"
      footer={
        <View>
          <ConfirmButton isComplete={screen.isComplete} onPress={screen.CreateUser} onMissing={screen.tellMissing} />
          <TextLink title="login.skipConnection" onPress={screen.disableSkipBtn} />
        </View>
      }
    >
      <ChoiceCards choices={KINDS} chosen={idKind} onChoose={screen.chooseKind} />
      <Typography.LineText
        title="login.plsFillForm"
        size={SIZE.S22}
        customStyle={{ marginTop: 24, marginBottom: 16 }}
      />
      <PersonFields
        form={form}
        locked={screen.locked}
        idTexts={idTexts}
        phoneLabel="login.phone"
        idHint={
          !form.errorOf('id') && <Typography.Default title={hint} color={GRAY.DIM_GRAY} customStyle={styles.hint} />
        }
      />
    </FormScreen>
  );
};

export default InputCidPassport;
