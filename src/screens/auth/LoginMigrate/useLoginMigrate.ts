import { useEffect, useState } from 'react';
import { LANGUAGE, type Language } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { changeLanguage } from '@/lang';
import { clipboard } from '@/platform/clipboard';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import type { ApiResult, User } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { changeProfile } from '@/store/loaders/changeProfile';
import { clearSignInMarks } from '@/store/loaders/signInMarks';
import { getUserMe } from '@/store/loaders/getUserMe';
import { logout, readyForSignIn } from '@/store/loaders/logout';
import type { Loader } from '@/store/types';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { wait } from '@/utils/wait';
import { isTermAccepted, pickCurrentPatient, rememberUser } from '../completeSignIn';

const { AUTH_STACK } = ROUTER_PATH;

/** The welcome has been drawn by then: nobody sees it change. */
const COVERED_MS = 1800;

/** What the server has accepted becomes this device's session. */
const moveOver = (): Loader<ApiResult<User>> => async (dispatch) => {
  const reply = await dispatch(getUserMe());
  if (!reply.success) return reply;
  clearSignInMarks(dispatch);
  await rememberUser(reply.data);
  await dispatch(pickCurrentPatient(reply.data.patients));
  return reply;
};

/** Signs in whoever used the previous generation of the app, with the login that it left on this device. */
export const useLoginMigrate = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { user } = useAppSelector(userState);
  const [token, setToken] = useState('');
  const [lastReply, setLastReply] = useState<ApiResult>();
  const [hasEnded, setEnded] = useState(false);
  const [isMigrated, setMigrated] = useState(false);
  const [isTestVisible, setTestVisible] = useState(false);

  const goToLogin = () => navigation.navigate(AUTH_STACK.LOGIN);

  const LoginWithVT2_0 = (found: string) => {
    setLastReply(undefined);
    setTestVisible(false);
    // Nothing is told of a failure: the welcome then offers the usual sign-in.
    return request(
      async () => {
        await readyForSignIn();
        const login = await LoginService.POST_LOGIN({ provider: 'vt2', token: found });
        setLastReply(login);
        if (!login.success) {
          setEnded(true);
          setMigrated(false);
          return login;
        }
        try {
          const reply = await dispatch(moveOver());
          if (reply.success) {
            setEnded(true);
            setMigrated(true);
            await OlderGenerationSession.remove();
          }
          return reply;
        } finally {
          await wait(COVERED_MS);
        }
      },
      { silent: true },
    );
  };

  const fetchData = () =>
    OlderGenerationSession.token().then((found) => {
      setToken(found);
      if (found) void LoginWithVT2_0(found);
      else goToLogin();
    });

  useEffect(() => {
    const preferred = user.profile?.preferred_language;
    if (preferred) void changeLanguage(preferred === LANGUAGE.TH ? LANGUAGE.TH : LANGUAGE.EN);
    void dispatch(logout());
    void fetchData();
    // Once, with what the screen finds when it opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const upDateLanguageUser = (preferred_language: Language) =>
    request(async () => {
      const reply = await dispatch(changeProfile({ preferred_language }));
      // The next screens speak the language of the stored profile.
      if (reply.success) await dispatch(getUserMe());
      return reply;
    });

  const chooseLanguage = (isEnglish: boolean) => {
    const language = isEnglish ? LANGUAGE.EN : LANGUAGE.TH;
    void changeLanguage(language);
    if (isMigrated) void upDateLanguageUser(language);
  };

  const handlePathVt2 = async () => {
    // An answer that cannot be read is none: the terms screen asks again.
    const terms = await request(() => consentService.GET_CONSENTS('term'), { silent: true });
    if (!terms) return;
    if (isTermAccepted(terms)) navigation.navigate(AUTH_STACK.PIN_CODE, { isFirstTime: true });
    else navigation.navigate(AUTH_STACK.CONSENT, { inputEmailPhone: '' });
  };

  const copyLastReply = () => {
    if (!lastReply) return clipboard.copy('');
    const { success, data } = lastReply;
    const status = 'status' in lastReply ? lastReply.status : undefined;
    return clipboard.copy(JSON.stringify({ success, status, data }));
  };

  return {
    isWaiting: !token && !hasEnded,
    isMigrated,
    chooseLanguage,
    handlePathVt2,
    goToLogin,
    /** For testers only. */
    test:
      settings.env === 'uat'
        ? {
            isVisible: isTestVisible,
            show: () => setTestVisible(true),
            hide: () => setTestVisible(false),
            logIn: () => LoginWithVT2_0(token),
            copyLastReply,
            search: fetchData,
          }
        : undefined,
  };
};

export type TestActions = NonNullable<ReturnType<typeof useLoginMigrate>['test']>;
