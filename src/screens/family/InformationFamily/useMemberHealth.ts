import { useEffect, useState } from 'react';
import { isConsented } from '@/screens/shared/records/healthConsentCodes';
import { consentService } from '@/services/consentService';
import { MyHealthService } from '@/services/MyHealthService';
import type { ApiResult, ConsentRecord } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Checkup } from '@/services/types/health';

interface Known {
  of?: Member;
  consent?: ApiResult<ConsentRecord>;
  checkups?: ApiResult<Checkup[]>;
}

/**
 * Which records a member shares, and the check-ups if they are among them. Asked for with every new answer about the
 * member; what was known stays in sight until then. Without a member there is nothing to ask for or to show.
 */
export const useMemberHealth = (member?: Member) => {
  const [known, setKnown] = useState<Known>({});

  useEffect(() => {
    const patientId = member?.patient?.id;
    if (!member || patientId === undefined) return undefined;
    let isWanted = true;
    const load = async () => {
      const query = { member_id: member.id };
      const consent = await consentService.GET_MEMBER_CONSENTS(patientId, 'health', query);
      if (!isWanted) return;
      const isShared = consent.success && isConsented(consent.data, 'checkups');
      setKnown((before) => ({
        of: member,
        consent,
        checkups: isShared && before.of?.id === member.id ? before.checkups : undefined,
      }));
      if (!isShared) return;
      const checkups = await MyHealthService.MEMBER_PATIENTS_CHECK_UPS(patientId, { limit: 5, ...query });
      if (isWanted) setKnown({ of: member, consent, checkups });
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [member]);

  const { consent, checkups }: Known = member && known.of?.id === member.id ? known : {};
  return {
    consent: consent?.success ? consent.data : undefined,
    isKnown: !!consent,
    /** Whether the consent belongs to the latest answer about the member. */
    isCurrent: !!consent && known.of === member,
    hasFailed: consent?.success === false,
    checkup: checkups?.success ? checkups.data?.[0] : undefined,
    areCheckupsKnown: !!checkups,
    haveCheckupsFailed: checkups?.success === false,
  };
};
