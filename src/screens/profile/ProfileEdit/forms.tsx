import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type InputHandle, Inputs } from '@/components/Inputs';
import { GenderField } from '@/screens/shared/personForm';
import type { ProfileEditType } from '../params';
import type { ProfileEditForm } from './useProfileEdit';

const styles = StyleSheet.create({ fields: { gap: 24 } });

type FormProps = Omit<ProfileEditForm, 'type'>;

const EditNameForm = ({ field, handleFormSubmit }: FormProps) => {
  const lastname = useRef<InputHandle>(null);
  return (
    <View style={styles.fields}>
      <Inputs.InputText
        {...field('firstname')}
        label="myProfile.addressForm.firstName"
        placeholder="login.plsEnterName"
        autoFocus
        autoComplete="given-name"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => lastname.current?.focus()}
      />
      <Inputs.InputText
        {...field('lastname')}
        refInput={lastname}
        label="myProfile.addressForm.lastName"
        placeholder="login.plsEnterLastName"
        autoComplete="family-name"
        returnKeyType="done"
        onSubmitEditing={handleFormSubmit}
      />
    </View>
  );
};

const EditGenderForm = ({ form, toggleCheck }: FormProps) => (
  <GenderField label="common.profileCard.gender" value={form.gender} onChange={toggleCheck} />
);

const EditPhoneForm = ({ field, handleFormSubmit }: FormProps) => (
  <Inputs.InputText
    {...field('mobile_no')}
    label="login.phone"
    placeholder="login.placeholderPhone"
    autoFocus
    kind="phoneToCall"
    onSubmitEditing={handleFormSubmit}
  />
);

const EditDocumentForm = (kind: 'citizenId' | 'passport', name: 'cid' | 'passport', placeholder: string) => {
  const Form = ({ field, handleFormSubmit }: FormProps) => (
    <Inputs.InputText
      {...field(name)}
      label={`myProfile.edit.${name}`}
      placeholder={placeholder}
      autoFocus
      kind={kind}
      onSubmitEditing={handleFormSubmit}
    />
  );
  return Form;
};

const EditEmailForm = ({ field, handleFormSubmit }: FormProps) => (
  <Inputs.InputText
    {...field('email')}
    label="myhealth.myImage.form.email"
    placeholder="กรุณากรอกอีเมล"
    autoFocus
    kind="email"
    returnKeyType="done"
    onSubmitEditing={handleFormSubmit}
  />
);

export const forms: Record<ProfileEditType, (props: FormProps) => ReactNode> = {
  fullName: EditNameForm,
  gender: EditGenderForm,
  cid: EditDocumentForm('citizenId', 'cid', 'login.plsEnterCid'),
  passport: EditDocumentForm('passport', 'passport', 'login.enterPassport'),
  mobile_no: EditPhoneForm,
  email: EditEmailForm,
};
