import { CodeScreen } from '@/screens/shared/forms';
import { useConfirmOTPLogin } from './useConfirmOTPLogin';

/** Takes the code that proves whose hospital record, or whose login, it is. */
const ConfirmOTPLogin = () => {
  const { handleConfirm, ...shown } = useConfirmOTPLogin();
  return <CodeScreen {...shown} onConfirm={handleConfirm} />;
};

export default ConfirmOTPLogin;
