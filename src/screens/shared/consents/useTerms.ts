import { useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { consentService } from '@/services/consentService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import type { Profile } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { linkState } from '@/store/hospitalLink';
import { setForgetPin, setRegisterSuccess } from '@/store/signIn';
import { userState } from '@/store/user';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { isOldEnough } from './answers';
import { useConsentAnswers } from './useConsentAnswers';

const { AUTH_STACK, MYPROFILE_STACK } = ROUTER_PATH;

interface Person {
  profile?: Profile | null;
  isSyncHospital: boolean;
  type: 'checkPin' | 'login';
  /** A login of the previous generation of the app is left on this device. */
  isMovingOver: boolean;
}

/** What the person still has to do once the terms are accepted. */
export const stepAfterConsent = ({ profile, isSyncHospital, type, isMovingOver }: Person) => {
  const isNew = !profile || !Object.keys(profile).length;
  if (isSyncHospital) return 'hospital';
  if (isNew && (type === 'login' || !isMovingOver)) return 'identity';
  if (!isMovingOver) return 'app';
  return isOldEnough(profile?.birth_date) ? 'marketing' : 'noMarketing';
};

interface TermsOptions {
  /** For whoever has nothing left to do. */
  openApp: () => void;
  onAccepted?: () => void;
}

/** The terms, and the way on from an answer to them. */
export const useTerms = ({ openApp, onAccepted }: TermsOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { inputEmailPhone = '', nameSocial, hospital, type = 'login' } = useParams<'ConSent'>();
  const { user } = useAppSelector(userState);
  const { isSyncHospital } = useAppSelector(linkState);
  const { updateConsentTerm, updateConsentMarketing } = useConsentAnswers();
  // The page tells a failure itself.
  const { data: term, hasFailed, reload } = useLoad(consentService.GET_CONSENTS, ['term'], { covers: true });

  // What is saved stays saved: if a later step fails, only that is tried again.
  const isAccepted = useRef(false);

  const onSubmitConsent = async () => {
    const isMovingOver = !!(await OlderGenerationSession.token());
    isAccepted.current ||= await updateConsentTerm(term);
    if (!isAccepted.current) return;
    onAccepted?.();

    const openNext = {
      hospital: () => navigation.navigate(AUTH_STACK.CONFIRM_USER_HOSPITAL, { hospital }),
      identity: () => navigation.navigate(AUTH_STACK.INPUT_CID_PASSPORT, { inputEmailPhone, nameSocial }),
      app: openApp,
      marketing: () => {
        dispatch(setForgetPin(false));
        dispatch(setRegisterSuccess(true));
        navigation.navigate(AUTH_STACK.PIN_CODE, { isFirstTime: true });
        // Above the PIN: it goes back there once it is answered.
        navigation.navigate(MYPROFILE_STACK.MARKETING_POLICY, { nextPage: '' });
      },
      noMarketing: async () => {
        const reply = await request(() => consentService.GET_CONSENTS('marketing'));
        if (reply?.success) await updateConsentMarketing(reply.data?.codes);
      },
    };
    await openNext[stepAfterConsent({ profile: user.profile, isSyncHospital, type, isMovingOver })]();
  };

  return {
    term,
    hasFailed,
    getConsentTerm: reload,
    onSubmitConsent,
    decline: () => void Event.emit('FORCE_LOGOUT'),
  };
};
