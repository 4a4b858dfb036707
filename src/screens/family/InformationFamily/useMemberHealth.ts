import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { consentService } from '@/services/consentService';
import { MyHealthService } from '@/services/MyHealthService';
import type { Member } from '@/services/types/family';

/** Which records a member shares, and the check-ups. Without a member there is nothing to ask for or to show. */
export const useMemberHealth = (member?: Member) => {
  const patientId = member?.patient?.id ?? '';
  const query = { member_id: member?.id ?? '' };
  const consent = useLoad(consentService.GET_MEMBER_CONSENTS, member && [patientId, 'health', query]);
  const checkups = useLoad(MyHealthService.MEMBER_PATIENTS_CHECK_UPS, member && [patientId, { limit: 5, ...query }]);
  const reload = () => Promise.all([consent.reload(), checkups.reload()]);
  useFresh(consent, checkups);
  return { consent, checkups, reload };
};
