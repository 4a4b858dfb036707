import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { familyService } from '@/services/familyService';
import type { ApiResult, Id } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { isFamilyConsented } from '../familyConsent';

const { MY_FAMILY } = ROUTER_PATH.MYPROFILE_STACK;

/** A talk with a doctor, and the page that tells that the member has been removed. */
const UNTOUCHABLE: string[] = [ROUTER_PATH.QAR_STACK, MY_FAMILY.SCAN_ERROR];

/** The member has withdrawn the consent, or has removed the user from the caregivers. */
const hasEnded = (reply: ApiResult<Member>): boolean =>
  reply.success ? !isFamilyConsented(reply.data?.consent) : reply.status === 403 || reply.status === 404;

/**
 * The member as things stand now. He or she may stop sharing at any moment, so the question is asked anew whenever the
 * screen or the app comes to the front. What was known stays in sight until the answer, and no longer if there is none.
 */
export const useMember = (memberId?: Id) => {
  const toolkit = useNavigation();
  // The member's records lie above this screen.
  const { navigate } = useAppNavigation({ fromBeneath: true });
  const dispatch = useAppDispatch();
  const cover = useCover();
  const [answer, setAnswer] = useState<{ to: Id; reply: ApiResult<Member> }>();
  const [isAsking, setAsking] = useState(true);
  const latest = useRef(0);
  const shown = useRef<Id>(undefined);

  const load = useCallback(
    async (isQuiet = false) => {
      if (!memberId) return;
      const own = (latest.current += 1);
      const isCovered = !isQuiet && shown.current !== memberId;
      const ask = async () => {
        setAsking(true);
        const reply = await familyService.GET_MY_MEMBER_BY_ID(memberId);
        if (own !== latest.current) return;
        shown.current = reply.success ? memberId : undefined;
        setAnswer({ to: memberId, reply });
        setAsking(false);
        // Closes the member's records that still lie above this screen.
        const isUntouchable = toolkit.getState()?.routes.some(({ name }) => UNTOUCHABLE.includes(name));
        if (hasEnded(reply) && !isUntouchable) navigate(MY_FAMILY.INFORMATION_FAMILY, { memberId });
        if (!reply.success && isCovered) dispatch(tellFailure());
      };
      await (isCovered ? cover(ask) : ask());
    },
    [memberId, cover, dispatch, navigate, toolkit],
  );

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => {
        latest.current += 1;
        // Until the next answer nothing opens on the strength of this one.
        setAsking(true);
      };
    }, [load]),
  );

  useEffect(() => {
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') void load(true);
    });
    return () => {
      latest.current += 1;
      returning.remove();
    };
  }, [load]);

  const reply = answer?.to === memberId ? answer?.reply : undefined;
  return {
    member: reply?.success ? reply.data : undefined,
    hasFailed: reply?.success === false,
    isAsking,
    reload: () => load(),
  };
};
