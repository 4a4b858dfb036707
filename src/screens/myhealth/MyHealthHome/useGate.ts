import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalPinMyHealth, openModalPinMyHealth } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';

/**
 * Asks for the PIN whenever the tab shows and nobody has given it yet, and once leads whoever has never agreed to
 * the consent, which then lies ready behind the PIN.
 */
export const useGate = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isAsking = useAppSelector(modalPinMyHealth);
  // Who reads a message while the PIN is being checked finds the records open afterwards.
  useIsFocused();
  const hasSeenConsent = useRef(false);

  const showConsent = useCallback(() => {
    if (hasSeenConsent.current) return;
    hasSeenConsent.current = true;
    navigate(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT, { nextPage: '' });
  }, [navigate]);

  useFocusEffect(
    useCallback(() => {
      if (!settings.my_health_verified) {
        // Who turned back at the PIN has not seen the consent either.
        hasSeenConsent.current = false;
        dispatch(openModalPinMyHealth());
      }
      const { health_consent } = settings;
      if (health_consent && !health_consent.document?.consented_at) showConsent();
    }, [dispatch, showConsent]),
  );

  return {
    /** Whether the records may show. The setting changes only while the PIN is asked for, or somewhere else. */
    isOpen: !isAsking && !!settings.my_health_verified,
    showConsent,
  };
};
