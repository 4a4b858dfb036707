import { useEffect } from 'react';
import { LANGUAGE } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { changeLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { useTerms } from '@/screens/shared/consents/useTerms';
import type { Profile } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { enterKnown } from '../completeSignIn';

const { QAR_STACK } = ROUTER_PATH;

/** The language of the profile, else the one of the last time. */
const useLanguageOfProfile = (profile?: Profile | null): void => {
  const preferred = profile?.preferred_language;
  useEffect(() => {
    if (preferred) void changeLanguage(preferred === LANGUAGE.TH ? LANGUAGE.TH : LANGUAGE.EN);
    else storage.getItem('userPreferredLanguage').then(changeLanguage, () => undefined);
  }, [preferred]);
};

export const useConSent = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const params = useParams<'ConSent'>();
  const { user, qarUser } = useAppSelector(userState);
  const { onSubmitConsent, ...terms } = useTerms({ openApp: () => dispatch(enterKnown(navigation, user)) });
  useLanguageOfProfile(user.profile);

  return {
    ...terms,
    onSubmitConsent: async () => {
      if (!qarUser.qarAuthToken && settings.is_vitaroConfig === false)
        // Those terms lead on in place of these, with all that the next screens need.
        navigation.navigate(QAR_STACK, { screen: 'Consent', params: { inputEmailPhone: '', ...params } });
      else await onSubmitConsent();
    },
  };
};
