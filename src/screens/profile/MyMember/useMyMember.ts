import { useCallback, useEffect, useRef, useState } from 'react';
import addresses from '@/constants/addresses.json';
import type { Language } from '@/constants/languages';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { patientService } from '@/services/patientService';
import type { MemberCard } from '@/services/types/profile';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { dateInDigits } from '@/utils/date';
import { textOf } from '@/utils/textOf';

const PRIVILEGES = `${addresses.website}/app/brevantcard/privilege`;

export const validity = ({ start_date, expire_date }: MemberCard, language: Language): string =>
  start_date && expire_date
    ? `Valid from ${dateInDigits(start_date, language)} to ${dateInDigits(expire_date, language)}`
    : ' ';

/** What the last loads have told: nothing yet, that there is no card, that it stays unknown, or the card. */
type Answer = 'none' | 'unknown' | MemberCard;

export const useMyMember = () => {
  const request = useRequest();
  const dispatch = useAppDispatch();
  const { language } = useText();
  const { profile } = useAppSelector(userState).user;
  const hospital = useAppSelector(selectCurrentHospital);
  const hospitalKey = hospital ? hospital.key : undefined;
  const [answer, setAnswer] = useState<Answer>();
  const isKnown = useRef(false);
  useEffect(() => {
    isKnown.current = !!answer && answer !== 'unknown';
  });

  const fetchMemberCard = useCallback(
    () =>
      request(() => patientService.MEMBER_CARD({ force: true }), { silent: true }).then((reply) => {
        if (!reply) return;
        if (reply.success) setAnswer(reply.data ?? 'none');
        else if (reply.data?.error_code === 'MEMBERCARD_NOT_FOUND') setAnswer('none');
        else {
          setAnswer((before) => before ?? 'unknown');
          if (isKnown.current) dispatch(tellFailure());
        }
      }),
    [request, dispatch],
  );

  useEffect(() => {
    void fetchMemberCard();
  }, [fetchMemberCard, hospitalKey]);

  const card = typeof answer === 'object' ? answer : undefined;
  return {
    hasNoCard: answer === 'none',
    hasFailed: answer === 'unknown',
    card: card && {
      name: [profile?.firstname, profile?.lastname].filter(Boolean).join(' '),
      hospital: textOf(card.account, 'name', language),
      hn: card.patient?.hn,
      validity: validity(card, language),
    },
    fetchMemberCard,
    openPrivileges: () => void links.open(PRIVILEGES),
  };
};
