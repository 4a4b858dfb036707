import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { useRequest } from '@/hooks/useRequest';
import { answerFirst } from '@/screens/shared/consents/answers';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { consentService } from '@/services/consentService';
import { familyService } from '@/services/familyService';
import type { HospitalAccount } from '@/services/types/core';
import type { Giver } from '@/services/types/family';
import { useAppNavigation } from '@/utils/navigation';

export interface GiverGroup {
  key: string;
  account?: HospitalAccount | null;
  list: Giver[];
}

/** Caregivers by the hospital whose records they look after, both in the order of the list. */
export const groupByHospital = (givers: Giver[] = []): GiverGroup[] => {
  const groups = new Map<string, GiverGroup>();
  for (const giver of givers) {
    const account = giver.patient?.account;
    const key = account?.key ?? '';
    const group = groups.get(key) ?? { key, account, list: [] };
    group.list.push(giver);
    groups.set(key, group);
  }
  return [...groups.values()];
};

export const useFamilyConsent = () => {
  const navigation = useAppNavigation();
  const request = useRequest({ fromBeneath: true });
  const askFirst = usePinFirst();
  const givers = useLoad(familyService.GET_MY_GIVERS_LIST, [], { covers: true });
  const { data, hasFailed, reload } = givers;
  useFresh(givers);

  const handlePress = async ({ id }: Giver) => {
    const loaded = await request(() => consentService.GET_CONSENTS('family', { giver_id: id }));
    if (!loaded?.success) return;
    const updateConsentFamily = async (isApproved: boolean, close: () => void) => {
      const saved = await request(() => answerFirst('family', loaded.data, isApproved, { giver_id: id }));
      if (saved?.success) close();
    };
    navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS, {
      consentFamilyData: loaded.data,
      onCancel: updateConsentFamily,
      onConfirmConsent: (isApproved, close) => askFirst(() => updateConsentFamily(isApproved, close)),
    });
  };

  return { groups: data && groupByHospital(data), hasFailed, reload, handlePress };
};
