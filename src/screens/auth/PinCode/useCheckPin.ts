import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { changeLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import type { BiometricSignature } from '@/screens/shared/biometrics';
import type { Tell } from '@/screens/shared/pin/usePinPad';
import type { LoginBody } from '@/services/types/signIn';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { setRegisterSuccess } from '@/store/signIn';
import type { RootState } from '@/store/types';
import { isPinSpent, setWrongPins } from '@/store/userPersist';
import { useAppNavigation } from '@/utils/navigation';
import { wait } from '@/utils/wait';
import { LOGIN_ERRORS } from '../loginErrors';
import { vitaroLoginPin } from './vitaroLoginPin';

const { AUTH_STACK, PRE_STACK } = ROUTER_PATH;

const READ_MESSAGE_MS = 500;

/** Lets the remembered person in. */
export const useCheckPin = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const request = useRequest();

  /**
   * The login screen forgets whoever was here before it lets anybody in. The start stays beneath: it is what speaks the
   * language of the next person.
   */
  const resetToLogin = () => navigation.backTo(AUTH_STACK.LOGIN);

  const signIn = async (body: LoginBody, tell: Tell, type?: 'checkPin'): Promise<void> => {
    const reply = await request(() => dispatch(vitaroLoginPin(body)), { silent: true });
    if (!reply) return;
    dispatch(setRegisterSuccess(false));

    if ('user' in reply) {
      dispatch(setWrongPins(0));
      void changeLanguage(reply.user.profile?.preferred_language);
      if (reply.isAccepted) navigation.reset(PRE_STACK);
      else navigation.navigate(AUTH_STACK.CONSENT, { inputEmailPhone: '', type });
      return;
    }

    if (!('isRefused' in reply && reply.isRefused)) {
      const known = LOGIN_ERRORS[reply.data?.error_code as keyof typeof LOGIN_ERRORS];
      dispatch(
        tellFailure({
          title: known,
          // Nobody gets in with this account, whatever the PIN.
          isGoBack: known ? resetToLogin : undefined,
        }),
      );
      return;
    }

    tell('login.invalidPIN');
    if (type && !isPinSpent(getState())) return;
    await wait(READ_MESSAGE_MS);
    resetToLogin();
  };

  return {
    loginPin: async (password: string, tell: Tell) =>
      signIn({ provider: 'pin', user_uuid: await storage.getItem('user_uuid'), password }, tell, 'checkPin'),
    loginBio: ({ signature, nounce }: BiometricSignature, tell: Tell) =>
      signIn({ provider: 'rsa', signature, nounce }, tell),
    resetToLogin,
  };
};
