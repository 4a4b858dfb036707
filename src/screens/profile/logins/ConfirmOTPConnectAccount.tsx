import { CodeScreen } from '@/screens/shared/forms';
import { useConfirmOTPConnectAccount } from './useConfirmOTPConnectAccount';

/** Asks for the code that proves the phone number or e-mail address that shall sign in. */
const ConfirmOTPConnectAccount = () => {
  const { confirm, ...shown } = useConfirmOTPConnectAccount();
  return <CodeScreen {...shown} onConfirm={confirm} />;
};

export default ConfirmOTPConnectAccount;
