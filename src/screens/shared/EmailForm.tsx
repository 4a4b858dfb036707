import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { regexEmail } from '@/utils/patterns';
import { FormScreen } from './forms';

const checkEmail = (email: string): string => {
  if (!email) return 'required';
  return regexEmail.test(email) ? '' : 'myhealth.myImage.form.errorEmail';
};

interface EmailFormProps {
  title: string;
  button: string;
  onSend: (email: string) => unknown;
}

/** Asks for the address to which the hospital sends something. */
export const EmailForm = ({ title, button, onSend }: EmailFormProps) => {
  const [email, setEmail] = useState('');
  const [isChecked, setChecked] = useState(false);
  const error = checkEmail(email);

  const handleFormSubmit = () => {
    setChecked(true);
    if (!error) void onSend(email);
  };

  return (
    <FormScreen title={title} footer={<Buttons.DefaultButton title={button} onPress={handleFormSubmit} />}>
      <Inputs.InputText
        label="myhealth.myImage.form.email"
        placeholder="myhealth.myImage.form.emailPlaceholder"
        kind="email"
        autoFocus
        returnKeyType="done"
        onSubmitEditing={handleFormSubmit}
        value={email}
        onChangeText={setEmail}
        error={isChecked && error}
      />
    </FormScreen>
  );
};
