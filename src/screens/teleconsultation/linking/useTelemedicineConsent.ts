/*
 * Supplies the consent screen with the shared terms logic and plugs in two callbacks: accepting
 * stores the consent flag in the user state, and opening the app decides where the person goes
 * next. Apart from that, an effect sets the app's language from the profile.
 */
import { useEffect } from 'react';
import { LANGUAGE } from '@/constants/languages';
import { changeLanguage } from '@/lang';
import { useTerms } from '@/screens/shared/consents/useTerms';
import { enterApp } from '@/screens/shared/pin/enterApp';
import { useAppDispatch, useAppSelector } from '@/store';
import { setQarUserConsentStatus, userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';

/** Accepting the terms links the account to the telemedicine service. */
export const useTelemedicineConsent = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { inputEmailPhone } = useParams<'Consent'>();
  const { user, is_vitaroConfig } = useAppSelector(userState);
  const preferred = user.profile?.preferred_language;

  useEffect(() => {
    // Thai stays Thai and every other preference becomes English; without a preference the current
    // language is left alone.
    if (preferred) void changeLanguage(preferred === LANGUAGE.TH ? LANGUAGE.TH : LANGUAGE.EN);
  }, [preferred]);

  // A filled `inputEmailPhone` in the route params leads through `enterApp`; without one the
  // result screen follows.
  const terms = useTerms({
    openApp: () => {
      if (inputEmailPhone) dispatch(enterApp(navigation, user));
      else navigation.navigate('ResultSuccess');
    },
    onAccepted: () => dispatch(setQarUserConsentStatus(true)),
  });
  return { ...terms, isTelemedicine: !is_vitaroConfig };
};
