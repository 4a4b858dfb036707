import { FormScreen } from '@/screens/shared/forms';
import { ConfirmButton, PersonFields } from '@/screens/shared/personForm';
import { useFormRegister } from './useFormRegister';

const ID_TEXTS = {
  cid: { label: 'login.idCard', placeholder: 'login.plsEnterCid' },
  passport: { label: 'login.enterPassport', placeholder: 'login.passportNumber' },
};

/** Completes the profile of somebody who has no hospital record, or does not want one linked. */
const FormRegister = () => {
  const { form, locked, isComplete, tellMissing, updateUserProfile } = useFormRegister();
  return (
    <FormScreen
      scrollRef={form.scrollRef}
      title="login.register"
      footer={<ConfirmButton isComplete={isComplete} onPress={updateUserProfile} onMissing={tellMissing} />}
    >
      <PersonFields
        form={form}
        locked={locked}
        idTexts={ID_TEXTS[form.person.idKind]}
        phoneLabel="login.phoneContract"
      />
    </FormScreen>
  );
};

export default FormRegister;
