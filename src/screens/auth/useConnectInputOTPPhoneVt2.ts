import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { CODE_ERRORS, useOneTimeCode } from '@/screens/shared/forms';
import { linkContact, otpRequest } from '@/screens/shared/forms/oneTimeCodes';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { useWayOut } from '@/store/loaders/signInMarks';
import { setForgetPin } from '@/store/signIn';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { CONNECT_ACCOUNT, RESULT_CONNECT_ACCOUNT } = ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING;

export const useConnectInputOTPPhoneVt2 = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { value = '', refCode } = useParams<'ConnectInputOTPPhoneVt2'>();
  useWayOut(() => dispatch(setForgetPin(false)));

  const code = useOneTimeCode({
    refCode,
    request: () => request(() => LoginService.POST_OTP(otpRequest('phone', value)), { title: 'common.error.passFail' }),
  });

  const handleConfirm = async () => {
    const reply = await request(() => code.send((proof) => linkContact('phone', value, proof)), {
      errors: CODE_ERRORS,
      unsure: 'app.unsure.linked',
    });
    if (!reply?.success) return;
    code.stop();
    dispatch(setForgetPin(false));
    if ('isTaken' in reply) navigation.navigate(RESULT_CONNECT_ACCOUNT, { result: 'fail', fromVt2: true });
    else navigation.navigate(CONNECT_ACCOUNT, { refresh: 'true', fromVt2: true });
  };

  return { value, code, handleConfirm };
};
