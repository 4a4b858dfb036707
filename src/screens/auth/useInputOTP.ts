import { useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { CODE_ERRORS, useOneTimeCode } from '@/screens/shared/forms';
import { providerOf, sendSignInCode, signInWithCode } from '@/screens/shared/forms/oneTimeCodes';
import { useAppDispatch, useAppSelector } from '@/store';
import { readyForSignIn } from '@/store/loaders/logout';
import { signInState } from '@/store/signIn';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { completeSignIn } from './completeSignIn';
import { LOGIN_ERRORS } from './loginErrors';
import type { ContactType } from '@/services/types/signIn';

const WRONG_CODE = 'common.error.passFail';

export const useInputOTP = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { value = '', refCode, qar = false } = useParams<'InputOTP'>();
  const [{ flow, forgetPin: isForgottenPin }] = useState(useAppSelector(signInState));
  const type: ContactType = flow === 'phone' ? 'phone' : 'email';

  const code = useOneTimeCode({
    refCode,
    request: () => request(() => sendSignInCode(type, value), { title: WRONG_CODE }),
  });

  // A code serves once: if what follows the login fails, only that is tried again, until there is a new code.
  const spent = useRef<string>(undefined);

  const logIn = async (): Promise<boolean> => {
    const reply = await request(
      async () => {
        await readyForSignIn();
        return code.send((proof) => signInWithCode(type, proof));
      },
      { title: WRONG_CODE, errors: { ...LOGIN_ERRORS, ...CODE_ERRORS } },
    );
    return !!reply?.success;
  };

  const signIn = async () => {
    if (spent.current !== code.reference) {
      if (!(await logIn())) return;
      spent.current = code.reference;
    }
    if (isForgottenPin) {
      navigation.navigate(ROUTER_PATH.AUTH_STACK.PIN_CODE, { isFirstTime: false });
      return;
    }
    const details = { inputEmailPhone: value, formContact: providerOf(type) };
    const completed = await request(() => dispatch(completeSignIn(navigation, details)));
    if (completed?.success) code.stop();
  };

  return { qar, type, value, code, signIn };
};
