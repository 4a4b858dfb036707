import { EmailForm } from '@/screens/shared/EmailForm';
import { useReceiptRequest } from './useReceiptRequest';

/** Where an electronic receipt goes. */
const PaymentRequestEslip = () => {
  const requestReceipt = useReceiptRequest();
  return (
    <EmailForm
      title="payment.requestETax"
      button="payment.button.sendRequest"
      onSend={(email) => requestReceipt({ type: 'etax', email })}
    />
  );
};

export default PaymentRequestEslip;
