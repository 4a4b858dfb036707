import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { isConsented } from '@/screens/myhealth/healthConsentCodes';
import { consentService } from '@/services/consentService';
import { MyHealthService } from '@/services/MyHealthService';
import type { ApiResult, ConsentRecord } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Checkup } from '@/services/types/health';

interface Known {
  consent?: ApiResult<ConsentRecord>;
  checkups?: ApiResult<Checkup[]>;
}

/**
 * Which records a member shares, and the check-ups if they are among them. Asked for anew whenever the screen shows;
 * what was known stays in sight until then. Without a member there is nothing to ask for.
 */
export const useMemberHealth = (member?: Member) => {
  const memberId = member?.id;
  const patientId = member?.patient?.id;
  const [known, setKnown] = useState<Known>({});
  const latest = useRef(0);

  const load = useCallback(async () => {
    if (memberId === undefined || patientId === undefined) return;
    const own = (latest.current += 1);
    const query = { member_id: memberId };
    const consent = await consentService.GET_MEMBER_CONSENTS(patientId, 'health', query);
    if (own !== latest.current) return;
    const isShared = consent.success && isConsented(consent.data, 'checkups');
    setKnown((before) => ({ consent, checkups: isShared ? before.checkups : undefined }));
    if (!isShared) return;
    const checkups = await MyHealthService.MEMBER_PATIENTS_CHECK_UPS(patientId, { limit: 5, ...query });
    if (own === latest.current) setKnown({ consent, checkups });
  }, [memberId, patientId]);

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => {
        latest.current += 1;
      };
    }, [load]),
  );

  const { consent, checkups } = known;
  return {
    consent: consent?.success ? consent.data : undefined,
    isKnown: !!consent,
    hasFailed: consent?.success === false,
    checkup: checkups?.success ? checkups.data?.[0] : undefined,
    areCheckupsKnown: !!checkups,
    haveCheckupsFailed: checkups?.success === false,
    reload: load,
  };
};
