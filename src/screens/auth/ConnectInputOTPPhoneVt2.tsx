import { CodeScreen } from '@/screens/shared/forms';
import { useConnectInputOTPPhoneVt2 } from './useConnectInputOTPPhoneVt2';

const ConnectInputOTPPhoneVt2 = () => {
  const { value, code, handleConfirm } = useConnectInputOTPPhoneVt2();
  return <CodeScreen type="phone" value={value} code={code} onConfirm={handleConfirm} />;
};

export default ConnectInputOTPPhoneVt2;
