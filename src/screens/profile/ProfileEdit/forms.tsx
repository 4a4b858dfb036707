import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type InputHandle, Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { Profile } from '@/services/types/core';
import type { ProfileEditType } from '../params';
import type { ProfileEditForm } from './useProfileEdit';

const styles = StyleSheet.create({
  fields: { gap: 24 },
  genders: { flexDirection: 'row', gap: 12, marginTop: 6 },
});

interface GenderOption {
  id: number;
  title: string;
  value: NonNullable<Profile['gender']>;
}

export const genderOptions: GenderOption[] = [
  { id: 0, title: 'common.gender.male', value: 'male' },
  { id: 1, title: 'common.gender.female', value: 'female' },
];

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
  <View>
    <Typography.Default title="common.profileCard.gender" size={STYLES.SIZE.S20} color={STYLES.GRAY.DARK_SHADE} />
    <View style={styles.genders} role="radiogroup">
      {genderOptions.map(({ id, title, value }) => (
        <Inputs.CheckBox
          key={id}
          type="radio"
          title={title}
          value={form.gender === value}
          onPress={() => toggleCheck(value)}
          fontFamily={form.gender === value ? STYLES.FAMILY.BOLD : STYLES.FAMILY.REGULAR}
          width="100%"
          height={52}
        />
      ))}
    </View>
  </View>
);

const EditPhoneForm = ({ field, handleFormSubmit }: FormProps) => (
  <Inputs.InputText
    {...field('mobile_no')}
    label="login.phone"
    placeholder="login.placeholderPhone"
    autoFocus
    keyboardType="number-pad"
    autoComplete="tel"
    returnKeyType="done"
    onSubmitEditing={handleFormSubmit}
  />
);

const EditEmailForm = ({ field, handleFormSubmit }: FormProps) => (
  <Inputs.InputText
    {...field('email')}
    label="myhealth.myImage.form.email"
    placeholder="กรุณากรอกอีเมล"
    autoFocus
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="done"
    onSubmitEditing={handleFormSubmit}
  />
);

export const forms: Record<ProfileEditType, (props: FormProps) => ReactNode> = {
  fullName: EditNameForm,
  gender: EditGenderForm,
  mobile_no: EditPhoneForm,
  email: EditEmailForm,
};
