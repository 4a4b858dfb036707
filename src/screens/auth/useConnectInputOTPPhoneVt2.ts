import { ROUTER_PATH } from '@/constants/routerPath';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useRequest } from '@/utils/useRequest';
import { useOneTimeCode } from './components';
import { endForgottenPin, useWayBack } from './flow';
import { otpRequest } from './oneTimeCodes';

const { CONNECT_ACCOUNT, RESULT_CONNECT_ACCOUNT } = ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING;

/** A number that belongs to another account is an answer, not a failure: it has a screen of its own. */
const linkPhone = async (code: { ref_no: string; password: string }) => {
  const reply = await userService.PUT_MY_LOGINS('mobile_no', code);
  const isTaken = !reply.success && reply.data?.error_code === 'PROVIDER_DUPLICATE';
  return isTaken ? { success: true as const, isTaken } : reply;
};

export const useConnectInputOTPPhoneVt2 = () => {
  const navigation = useAppNavigation();
  const request = useRequest();
  const { value = '', refCode } = useParams<'ConnectInputOTPPhoneVt2'>();
  useWayBack(endForgottenPin);

  const code = useOneTimeCode({
    refCode,
    request: () => request(() => LoginService.POST_OTP(otpRequest('phone', value)), { title: 'common.error.passFail' }),
  });

  const handleConfirm = async () => {
    const reply = await request(() => linkPhone({ ref_no: code.reference, password: code.code }));
    if (!reply?.success) return;
    code.stop();
    endForgottenPin();
    if ('isTaken' in reply) navigation.navigate(RESULT_CONNECT_ACCOUNT, { result: 'fail', fromVt2: true });
    else navigation.navigate(CONNECT_ACCOUNT, { refresh: 'true', fromVt2: true });
  };

  return { value, code, handleConfirm };
};
