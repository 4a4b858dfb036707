import addresses from '@/constants/addresses.json';
import type { Language } from '@/constants/languages';
import { useLoad } from '@/hooks/useLoad';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { patientService } from '@/services/patientService';
import type { ApiResult } from '@/services/types/core';
import type { MemberCard } from '@/services/types/profile';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { dateInDigits } from '@/utils/date';
import { textOf } from '@/utils/textOf';

const PRIVILEGES = `${addresses.website}/app/brevantcard/privilege`;

export const validity = ({ start_date, expire_date }: MemberCard, language: Language): string =>
  start_date && expire_date
    ? `Valid from ${dateInDigits(start_date, language)} to ${dateInDigits(expire_date, language)}`
    : ' ';

/** The server answers with the card of the person, who may have none. */
const fetchMemberCard = async (): Promise<ApiResult<MemberCard | null | undefined>> => {
  const reply = await patientService.MEMBER_CARD({ force: true });
  const hasNone = !reply.success && reply.data?.error_code === 'MEMBERCARD_NOT_FOUND';
  return hasNone ? { success: true, data: null } : reply;
};

export const useMyMember = () => {
  const { language } = useText();
  const { profile } = useAppSelector(userState).user;
  const hospital = useAppSelector(selectCurrentHospital);
  const {
    data: card,
    hasFailed,
    reload,
  } = useLoad(fetchMemberCard, [], { covers: true, mayBeNone: true, dependsOn: hospital && hospital.key });

  return {
    hasNoCard: card === null,
    hasFailed,
    card: card && {
      name: [profile?.firstname, profile?.lastname].filter(Boolean).join(' '),
      hospital: textOf(card.account, 'name', language),
      hn: card.patient?.hn,
      validity: validity(card, language),
    },
    fetchMemberCard: reload,
    openPrivileges: () => void links.open(PRIVILEGES),
  };
};
