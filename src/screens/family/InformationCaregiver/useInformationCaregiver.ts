import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { useRequest } from '@/hooks/useRequest';
import { answerFirst } from '@/screens/shared/consents/answers';
import { consentService } from '@/services/consentService';
import { familyService } from '@/services/familyService';
import type { ApiResult, ConsentRecord } from '@/services/types/core';
import type { Giver } from '@/services/types/family';
import { useAppDispatch } from '@/store';
import { setModalDeleteMember, tellFailure } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';

interface Loaded {
  giver: ApiResult<Giver>;
  consent: ApiResult<ConsentRecord>;
}

export const useInformationCaregiver = () => {
  const { typeFamily, giverId } = useParams<'InformationPermissionConsent'>();
  const { navigate } = useAppNavigation();
  // The document lies above this screen when it is answered.
  const { goBack } = useAppNavigation({ fromBeneath: true });
  const dispatch = useAppDispatch();
  const cover = useCover();
  const request = useRequest({ fromBeneath: true });
  const [loaded, setLoaded] = useState<Loaded>();
  const latest = useRef(0);

  const load = useCallback(async () => {
    if (!giverId) return;
    const own = (latest.current += 1);
    await cover(async () => {
      const [giver, consent] = await Promise.all([
        familyService.GET_MY_GIVER_BY_ID(giverId),
        consentService.GET_CONSENTS('family', { giver_id: giverId }),
      ]);
      if (own !== latest.current) return;
      setLoaded({ giver, consent });
      if (!giver.success) dispatch(tellFailure());
    });
  }, [giverId, cover, dispatch]);

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => {
        latest.current += 1;
      };
    }, [load]),
  );

  const consent = loaded?.consent.success ? loaded.consent.data : undefined;

  const updateConsentFamily = async (isApproved: boolean) => {
    const reply = await request(() => answerFirst('family', consent, isApproved, { giver_id: giverId }));
    if (!reply?.success) return;
    // The earlier answer holds no longer, however slow the new one comes.
    setLoaded(undefined);
    goBack();
  };

  return {
    isLoading: !!giverId && !loaded,
    giver: loaded?.giver.success ? loaded.giver.data : undefined,
    hasFailed: loaded?.giver.success === false,
    consent,
    hasConsentFailed: loaded?.consent.success === false,
    reload: load,
    openConsent: () =>
      navigate(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS, {
        consentFamilyData: consent,
        memberId: null,
        onCancel: updateConsentFamily,
        onConfirmConsent: updateConsentFamily,
      }),
    remove:
      typeFamily === 'caregiver'
        ? () => dispatch(setModalDeleteMember({ isOpen: true, isSuccess: false, giverId }))
        : undefined,
  };
};
