import { useState } from 'react';
import type { RouteParams } from '@/constants/routeParams';
import { usePagedList } from '@/hooks/usePagedList';
import { ombrixService } from '@/services/ombrixService';
import { GROUP } from '@/services/platformClient';
import type { Id } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { callingState } from '@/store/callSteps';
import type { QueryValues } from '@/utils/query';

/** The doctors of one clinic or of all, page by page, going on from those that the screen was opened with. */
export const useDoctors = ({ data, is_has_clinic, clinicID }: NonNullable<RouteParams['DoctorList']>) => {
  const getDoctors = async (clinic: Id | undefined, query: QueryValues) => {
    if (data?.length && !query.offset) return { success: true as const, data };
    if (clinic !== undefined) return ombrixService.GET_DOCTORS_LIST(clinic, query);
    // The list that this one goes on from holds the doctors who are online.
    return ombrixService.GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY(GROUP, { ...query, is_online: true });
  };
  const clinic = is_has_clinic ? clinicID : undefined;
  const list = usePagedList(getDoctors, [clinic, { per_page: 10 }], { untilEmpty: true });
  const doctors = list.items ?? data ?? undefined;

  const { hospital } = useAppSelector(callingState);
  /** Who has chosen a hospital on the way here wants to be seen there. */
  const [at] = useState(!data && !is_has_clinic && hospital ? hospital.id : undefined);
  return { ...list, items: at === undefined ? doctors : doctors?.filter(({ clinic }) => clinic?.account?.id === at) };
};
