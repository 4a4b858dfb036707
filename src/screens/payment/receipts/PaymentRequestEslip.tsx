import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { regexEmail } from '@/utils/patterns';
import { FormScreen } from '../../auth/components';
import { ScreenTitle } from '../parts';
import { useReceiptRequest } from './useReceiptRequest';

const errorOf = (email: string): string => {
  if (!email) return 'required';
  return regexEmail.test(email) ? '' : 'myhealth.myImage.form.errorEmail';
};

/** Where an electronic receipt goes. */
const PaymentRequestEslip = () => {
  const [email, setEmail] = useState('');
  const [isChecked, setChecked] = useState(false);
  const requestReceipt = useReceiptRequest();

  const send = () => {
    setChecked(true);
    if (!errorOf(email)) void requestReceipt({ type: 'etax', email });
  };

  return (
    <FormScreen
      title={<ScreenTitle title="payment.requestETax" />}
      footer={<Buttons.DefaultButton title="payment.button.sendRequest" onPress={send} />}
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
        onChangeText={(text) => setEmail(text.trim())}
        error={isChecked && errorOf(email)}
      />
    </FormScreen>
  );
};

export default PaymentRequestEslip;
