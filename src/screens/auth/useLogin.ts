import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { currentLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { type SocialAccount, type SocialProvider, socialSignIn } from '@/platform/socialSignIn';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setFlow } from '@/store/signIn';
import { setGuest, userState } from '@/store/user';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { useRequest } from '@/hooks/useRequest';
import { logout, logoutIfSignedIn } from '@/store/loaders/logout';
import { completeSignIn } from './completeSignIn';
import { LOGIN_ERRORS } from './loginErrors';
import { useSocialAccount } from '@/hooks/useSocialAccount';

const { AUTH_STACK, PRE_STACK } = ROUTER_PATH;

/** Which contact of the profile later screens start from. */
const CONTACTS = { apple: 'mobile_no', google: 'email' } as const;

/** The telemedicine build asks its own sign-in service first. */
const checkLogin = async (provider: SocialProvider, { token }: SocialAccount) => {
  const body = { provider, access_token: token };
  if (!settings.is_vitaroConfig) {
    const central = await ClientTokenManager.LOGIN_BY_CODE(body);
    if (!central.success) return central;
  }
  return LoginService.POST_LOGIN(body);
};

export const useLogin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const chooseAccount = useSocialAccount();
  const { qar = false } = useParams<'Login'>();
  const { features } = useAppSelector(listConfig);
  const { is_vitaroConfig } = useAppSelector(userState);

  // Whoever comes back here after a sign-in has not asked for it to stay.
  const isReturn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      void dispatch(isReturn.current ? logoutIfSignedIn() : logout());
      isReturn.current = true;
    }, [dispatch]),
  );

  const openPhone = () => {
    dispatch(setFlow('phone'));
    navigation.navigate(AUTH_STACK.INPUT_LOGIN, { qar });
  };

  const openEmail = () => {
    dispatch(setFlow('email'));
    navigation.navigate(AUTH_STACK.INPUT_LOGIN);
  };

  const signInWith = async (provider: SocialProvider) => {
    dispatch(setFlow(provider));
    const account = await chooseAccount(provider);
    if (!account) return;
    const login = await request(() => checkLogin(provider, account), { errors: LOGIN_ERRORS });
    if (!login?.success) return;
    const { email, firstname, lastname } = account;
    const contact = CONTACTS[provider];
    await request(() =>
      dispatch(
        completeSignIn(navigation, {
          inputEmailPhone: email,
          nameSocial: { firstname, lastname },
          hospitalContact: contact,
          formContact: contact,
          offerMerge: true,
        }),
      ),
    );
  };

  const enterAsGuest = async () => {
    const ready = await request(async () => {
      await dispatch(logoutIfSignedIn());
      // The way back to the sign-in begins with the stored language.
      await storage.setItem('userPreferredLanguage', currentLanguage()).catch(() => undefined);
      return { success: true };
    });
    if (!ready?.success) return;
    dispatch(setGuest(true));
    navigation.reset(PRE_STACK);
  };

  return {
    isDevelopment: settings.env === 'dev',
    isTelemedicine: !is_vitaroConfig,
    hasApple: socialSignIn.providers.includes('apple'),
    hasGoogle: features?.google_signin !== false,
    openPhone,
    openEmail,
    signInWith,
    enterAsGuest,
  };
};
