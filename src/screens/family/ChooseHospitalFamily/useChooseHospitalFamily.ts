import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useRequest } from '@/hooks/useRequest';
import { accountService } from '@/services/accountService';
import { consentService } from '@/services/consentService';
import { withOwnRecords } from '@/services/ownPatients';
import type { HospitalAccount } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';

const { HEALTH_CONSENT_CAREGIVERS, MY_FAMILY } = ROUTER_PATH.MYPROFILE_STACK;

const MINE = { is_all_account: false, with_recommend: false, with_mobile_no: false };

export const useChooseHospitalFamily = () => {
  const { navigate } = useAppNavigation();
  const beneath = useAppNavigation({ fromBeneath: true });
  const request = useRequest();
  const load = useLoad(accountService.GET_ACCOUNT_WITH_PATIENT, [MINE], { covers: true });
  const { user } = useAppSelector(userState);
  const accounts = load.data && withOwnRecords(load.data, user);
  const [chosen, choose] = useState<HospitalAccount>();
  useOnReturn(() => {
    choose(undefined);
    void load.refresh();
  }, load.refresh);

  /** Nobody agrees to a document that he or she cannot read: it comes first. */
  const confirm = async () => {
    const consent = await request(() => consentService.GET_CONSENTS('family'));
    if (!consent?.success) return;
    navigate(HEALTH_CONSENT_CAREGIVERS, {
      consentFamilyData: consent.data,
      onCancel: () => beneath.backTo(MY_FAMILY.HOME),
      onConfirmConsent: () => beneath.navigate(MY_FAMILY.ADD_CAREGIVER, { selectHospital: chosen }),
    });
  };

  return { ...load, accounts, chosen, choose, confirm };
};
