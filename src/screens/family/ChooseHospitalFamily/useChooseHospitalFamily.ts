import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useFreshList } from '@/hooks/useFreshList';
import { useRequest } from '@/hooks/useRequest';
import { accountService } from '@/services/accountService';
import { consentService } from '@/services/consentService';
import type { HospitalAccount } from '@/services/types/core';
import { useAppNavigation } from '@/utils/navigation';

const { HEALTH_CONSENT_CAREGIVERS, MY_FAMILY } = ROUTER_PATH.MYPROFILE_STACK;

const loadAccounts = () =>
  accountService.GET_ACCOUNT_WITH_PATIENT({ is_all_account: false, with_recommend: false, with_mobile_no: false });

export const useChooseHospitalFamily = () => {
  const { navigate } = useAppNavigation();
  const request = useRequest();
  const { items: accounts, hasFailed, retry } = useFreshList(loadAccounts);
  const [chosen, choose] = useState<HospitalAccount>();
  useFocusEffect(useCallback(() => choose(undefined), []));

  /** Nobody agrees to a document that he or she cannot read: it comes first. */
  const confirm = async () => {
    const consent = await request(() => consentService.GET_CONSENTS('family'));
    if (!consent?.success) return;
    navigate(HEALTH_CONSENT_CAREGIVERS, {
      consentFamilyData: consent.data,
      onCancel: () => navigate(MY_FAMILY.HOME),
      onConfirmConsent: () => navigate(MY_FAMILY.ADD_CAREGIVER, { selectHospital: chosen }),
    });
  };

  return { accounts, hasFailed, retry, chosen, choose, confirm };
};
