import { useEffect, useRef, useState } from 'react';
import { ombrixService } from '@/services/ombrixService';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { useAppSelector } from '@/store';
import { callingState } from '@/store/callSteps';
import { logFailure } from '@/store/loaders/logFailure';
import type { RouteParams } from '@/constants/routeParams';
import type { QueryValues } from '@/utils/query';

type Status = 'waiting' | 'loading' | 'failed' | 'complete';

/** As if the first page had come: it does when a list opens with one. */
const FIRST_PAGE = { per_page: 10, offset: 0, hasMore: false, current_page: 1 };

/** The doctors of one clinic or of all, page by page, going on from those that the screen was opened with. */
export const useDoctors = ({ data, is_has_clinic, clinicID }: NonNullable<RouteParams['DoctorList']>) => {
  const [doctors, setDoctors] = useState<PlatformDoctor[]>(data ?? []);
  const [status, setStatus] = useState<Status>('waiting');
  const { hospital } = useAppSelector(callingState);
  /** Who has chosen a hospital on the way here wants to be seen there. */
  const [at] = useState(!data && !is_has_clinic && hospital ? hospital.id : undefined);
  const shown = at === undefined ? doctors : doctors.filter(({ clinic }) => clinic?.account?.id === at);
  const paging = useRef(FIRST_PAGE);
  const isLoading = useRef(false);

  const ask = (query: QueryValues) =>
    is_has_clinic && clinicID !== undefined
      ? ombrixService.GET_DOCTORS_LIST(clinicID, query)
      : // The list that this one goes on from holds the doctors who are online.
        ombrixService.GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY('sbg', { ...query, is_online: true });

  const load = async () => {
    if (isLoading.current) return;
    isLoading.current = true;
    setStatus('loading');
    const { per_page, current_page } = paging.current;
    // The server counts from one.
    const reply = await ask({ ...paging.current, offset: doctors.length ? per_page * current_page + 1 : 0 });
    isLoading.current = false;
    if (!reply.success) {
      logFailure('GET_DOCTORS_LIST', reply);
      setStatus('failed');
      return;
    }
    const known = new Set(doctors.map(({ id }) => id));
    const received = Array.isArray(reply.data) ? reply.data.filter(({ id }) => !known.has(id)) : [];
    if (!received.length) {
      setStatus('complete');
      return;
    }
    const { page } = reply;
    paging.current = { ...paging.current, ...page, hasMore: page?.current_page !== page?.last_page };
    setDoctors([...doctors, ...received]);
    setStatus('waiting');
  };

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  useEffect(() => {
    if (!data?.length) void latest.current();
  }, [data]);
  // The hospital's doctors may stand on a page that has not come yet.
  const looksFurther = status === 'waiting' && !!doctors.length && !shown.length;
  useEffect(() => {
    if (looksFurther) void latest.current();
  }, [looksFurther]);

  return {
    doctors: shown,
    isLoading: status === 'loading',
    hasFailed: status === 'failed',
    isComplete: status === 'complete',
    /** After a failure the person decides: the end of a list is reached again and again. */
    loadMore: () => {
      if (status === 'waiting') void load();
    },
    retry: load,
  };
};
