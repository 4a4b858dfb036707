import { useEffect, useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { consentService } from '@/services/consentService';
import { settings } from '@/utils/settings';

/** Where the tab stands when it shows: the consent's own screen may have changed what is known. */
const visitAfter = (count = 0) => ({ count: count + 1, remembered: settings.health_consent || undefined });

/** What the person lets the app show, asked for anew whenever the tab shows. */
export const useHealthConsent = (showConsent: () => void) => {
  const [{ count, remembered }, setVisit] = useState(visitAfter);
  useOnReturn(() => setVisit(visitAfter(count)));
  const { data, hasFailed, reload } = useLoad(consentService.GET_CONSENTS, ['health'], { dependsOn: count });

  useEffect(() => {
    if (!data) return;
    settings.health_consent = data;
    // At the start of the app the answer did not come.
    if (!remembered && !data.document?.consented_at) showConsent();
  }, [data, remembered, showConsent]);

  const consent = data ?? remembered;
  // What is known stays in sight when the network goes.
  return { consent, hasFailed: hasFailed && !consent, reload };
};
