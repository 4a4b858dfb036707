import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { sendSignInCode } from '@/screens/shared/forms/oneTimeCodes';
import { useAppDispatch, useAppSelector } from '@/store';
import { useWayOut } from '@/store/loaders/signInMarks';
import { logoutIfSignedIn } from '@/store/loaders/logout';
import { setFlow, setForgetPin, signInState } from '@/store/signIn';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { regexEmail, regexPhone } from '@/utils/patterns';
import type { ContactType } from '@/services/types/signIn';

export const useInputLogin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { qar = false } = useParams<'InputLogin'>();
  const [{ flow, forgetPin: isForgottenPin }] = useState(useAppSelector(signInState));
  const type: ContactType = flow === 'phone' ? 'phone' : 'email';
  const [value, setValue] = useState('');
  useWayOut(() => dispatch(setForgetPin(false)));

  const requestCode = async () => {
    // Whoever comes back from a sign-in may go on as somebody else, who must not get the messages of the first.
    if (!isForgottenPin) await dispatch(logoutIfSignedIn());
    dispatch(setFlow(type));
    const reply = await request(() => sendSignInCode(type, value));
    if (!reply?.success) return;
    navigation.navigate(ROUTER_PATH.AUTH_STACK.INPUT_OTP, { value, refCode: reply.data?.ref_no, qar });
    setValue('');
  };

  return {
    qar,
    type,
    isForgottenPin,
    value,
    change: setValue,
    isValid: (type === 'phone' ? regexPhone : regexEmail).test(value),
    requestCode,
  };
};
