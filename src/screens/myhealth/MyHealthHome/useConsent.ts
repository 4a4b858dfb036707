import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { consentService } from '@/services/consentService';
import type { ConsentRecord } from '@/services/types/core';
import { settings } from '@/utils/settings';

interface Known {
  /** Absent until it is known. */
  consent?: ConsentRecord;
  hasFailed: boolean;
}

const remembered = (): Known => ({ consent: settings.health_consent || undefined, hasFailed: false });

/** What the person lets the app show, asked for anew whenever the tab shows. */
export const useConsent = (showConsent: () => void) => {
  const [known, setKnown] = useState(remembered);
  const latest = useRef(0);

  const getConsentHealthData = useCallback(async (): Promise<void> => {
    const own = (latest.current += 1);
    const { api_token } = settings;
    const before = remembered();
    setKnown(before);
    const reply = await consentService.GET_CONSENTS('health');
    if (own !== latest.current || settings.api_token !== api_token) return;
    if (!reply.success) return setKnown({ ...before, hasFailed: true });
    settings.health_consent = reply.data;
    setKnown({ consent: reply.data, hasFailed: false });
    // At the start of the app the answer did not come.
    if (!before.consent && !reply.data?.document?.consented_at) showConsent();
  }, [showConsent]);

  useFocusEffect(
    useCallback(() => {
      void getConsentHealthData();
      return () => {
        latest.current += 1;
      };
    }, [getConsentHealthData]),
  );

  return { ...known, reload: getConsentHealthData };
};
