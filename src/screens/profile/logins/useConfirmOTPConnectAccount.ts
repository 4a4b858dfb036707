/*
 * Proves a contact with a one-time code and links it. The same contact and type serve for
 * requesting a code again and for the link, and the outcome decides between staying and the result
 * screen.
 */
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { CODE_ERRORS, useOneTimeCode } from '@/screens/shared/forms';
import { linkContact, otpRequest } from '@/screens/shared/forms/oneTimeCodes';
import { LoginService } from '@/services/LoginService';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { CONTACT_TYPES } from './contactTypes';

export const useConfirmOTPConnectAccount = () => {
  const { providerType = 'mobile_no', refCode, value = '', fromVt2 = false } = useParams<'ConfirmOTPConnectAccount'>();
  const navigation = useAppNavigation();
  const request = useRequest();
  const type = CONTACT_TYPES[providerType];
  const code = useOneTimeCode({
    refCode,
    request: () => request(() => LoginService.POST_OTP(otpRequest(type, value))),
  });

  const confirm = async () => {
    // `code.send` supplies the proof, so the link carries the code that was typed.
    const reply = await request(() => code.send((proof) => linkContact(type, value, proof)), {
      errors: CODE_ERRORS,
      unsure: 'app.unsure.linked',
      title: 'common.error.passFail',
    });
    // A mistyped code can be typed again.
    if (!reply?.success) return;
    // Success also covers a contact that belongs to somebody else: such a reply has `isTaken` and
    // leads to the result 'fail'.
    code.stop();
    navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.ACCOUNT_SETTING.RESULT_CONNECT_ACCOUNT, {
      result: 'isTaken' in reply ? 'fail' : 'success',
      fromVt2,
    });
  };

  return { type, value, code, confirm };
};
