import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { useRequest } from '@/hooks/useRequest';
import { answerFirst } from '@/screens/shared/consents/answers';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { unlessGone } from '@/services/answers';
import { consentService } from '@/services/consentService';
import { familyService } from '@/services/familyService';
import type { Id } from '@/services/types/core';
import { useAppNavigation, useParams } from '@/utils/navigation';

const getGiver = (id: Id) => unlessGone(familyService.GET_MY_GIVER_BY_ID(id));

export const useInformationCaregiver = () => {
  const { typeFamily, giverId } = useParams<'InformationPermissionConsent'>();
  const { navigate } = useAppNavigation();
  // The document lies above this screen when it is answered.
  const request = useRequest({ fromBeneath: true });
  const askFirst = usePinFirst();
  /** After each answer of the person the consent is another one. */
  const [answers, setAnswers] = useState(0);
  const giver = useLoad(getGiver, giverId && [giverId], { covers: true, mayBeNone: true });
  const consent = useLoad(consentService.GET_CONSENTS, giverId && ['family', { giver_id: giverId }], {
    covers: true,
    dependsOn: answers,
  });
  useFresh(giver, consent);

  const updateConsentFamily = async (isApproved: boolean, close: () => void) => {
    const reply = await request(() => answerFirst('family', consent.data, isApproved, { giver_id: giverId }));
    if (!reply?.success) return;
    setAnswers((before) => before + 1);
    close();
  };

  return {
    giverId,
    giver,
    consent,
    openConsent: () =>
      navigate(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS, {
        consentFamilyData: consent.data,
        memberId: null,
        onCancel: updateConsentFamily,
        // A caregiver with the open phone in hand must not let himself in. Nobody needs a PIN to say no.
        onConfirmConsent: (isApproved, close) => askFirst(() => updateConsentFamily(isApproved, close)),
      }),
    canRemove: typeFamily === 'caregiver',
  };
};
