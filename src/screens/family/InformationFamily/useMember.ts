import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { familyService } from '@/services/familyService';
import type { ApiResult } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import { useAppDispatch } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { useCover } from '@/utils/useCover';
import { isFamilyConsented } from '../familyConsent';

type Id = string | number;

/**
 * The member as things stand now. He or she may stop sharing at any moment, so the question is asked anew whenever the
 * screen or the app comes to the front. What was known stays in sight until the answer, and no longer if there is none.
 */
export const useMember = (memberId?: Id) => {
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const cover = useCover();
  const [answer, setAnswer] = useState<{ to: Id; reply: ApiResult<Member> }>();
  const [isAsking, setAsking] = useState(true);
  const latest = useRef(0);
  const shown = useRef<Id>(undefined);

  const reload = useCallback(async () => {
    if (!memberId) return;
    const own = (latest.current += 1);
    const isFirst = shown.current !== memberId;
    const ask = async () => {
      setAsking(true);
      const reply = await familyService.GET_MY_MEMBER_BY_ID(memberId);
      if (own !== latest.current) return;
      shown.current = reply.success ? memberId : undefined;
      setAnswer({ to: memberId, reply });
      setAsking(false);
      // Closes the member's records that still lie above this screen.
      if (reply.success && !isFamilyConsented(reply.data?.consent)) {
        navigate(ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY.INFORMATION_FAMILY, { memberId });
      }
      if (!reply.success && isFirst) {
        dispatch(
          setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
        );
      }
    };
    await (isFirst ? cover(ask) : ask());
  }, [memberId, cover, dispatch, navigate]);

  useFocusEffect(
    useCallback(() => {
      void reload();
      return () => {
        latest.current += 1;
        // Until the next answer nothing opens on the strength of this one.
        setAsking(true);
      };
    }, [reload]),
  );

  useEffect(() => {
    const returning = AppState.addEventListener('change', (state) => {
      if (state === 'active') void reload();
    });
    return () => {
      latest.current += 1;
      returning.remove();
    };
  }, [reload]);

  const reply = answer?.to === memberId ? answer?.reply : undefined;
  return { member: reply?.success ? reply.data : undefined, hasFailed: reply?.success === false, isAsking, reload };
};
