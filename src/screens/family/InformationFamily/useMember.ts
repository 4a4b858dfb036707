import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLoadingWhile } from '@/hooks/useLoadingWhile';
import { useLoad } from '@/hooks/useLoad';
import { onNews, useOnReturn } from '@/hooks/useOnReturn';
import { unlessGone } from '@/services/answers';
import { familyService } from '@/services/familyService';
import type { Id } from '@/services/types/core';
import { keepScreens } from '@/utils/closeScreens';
import { isFamilyConsented } from '../familyConsent';
import { withoutRecords } from './withoutRecords';

/** Nothing, where the member has removed the user from the caregivers. */
const getMember = (id: Id) => unlessGone(familyService.GET_MY_MEMBER_BY_ID(id));

/**
 * The member as things stand now. He or she may stop sharing at any moment, so the question is asked anew whenever the
 * screen or the app comes to the front.
 */
export const useMember = (memberId?: Id) => {
  const toolkit = useNavigation();
  const {
    data: member,
    reload,
    refresh,
    ...load
  } = useLoad(getMember, memberId && [memberId], {
    mayBeNone: true,
    name: familyService.GET_MY_MEMBER_BY_ID.name,
  });
  useLoadingWhile(load.isLoading && member === undefined);
  useOnReturn(refresh);

  // Also while the member's records lie above this screen.
  useEffect(() => onNews(refresh), [refresh]);

  useEffect(() => {
    if (member === undefined || memberId === undefined || isFamilyConsented(member?.consent)) return;
    keepScreens(toolkit, (routes) => withoutRecords(routes, memberId));
  }, [member, memberId, toolkit]);

  return { member: member ?? undefined, isGone: member === null, reload, ...load };
};
