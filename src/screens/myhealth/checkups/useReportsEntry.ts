import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { MyHealthService } from '@/services/MyHealthService';
import type { AnnualReport } from '@/services/types/health';
import { useAppNavigation } from '@/utils/navigation';
import { listReports } from './annualReports';

const loadReports = async () => {
  const reply = await MyHealthService.CHECK_UP_REPORT();
  return reply.success ? { ...reply, data: listReports(reply.data ?? []) } : reply;
};

/**
 * Opens the user's yearly reports; absent when there are none. Whoever came here faster than the reports did
 * finds them all the same, and after a failure the press asks again.
 */
export const useReportsEntry = (given: AnnualReport[] | null | undefined, isOwn: boolean) => {
  const { navigate } = useAppNavigation();
  const request = useRequest();
  const isGiven = !!given?.length;
  const { data, hasFailed } = useLoad(loadReports, isOwn && !isGiven && []);
  const reports = isGiven ? given : data;

  const open = async () => {
    const reply = reports ? undefined : await request(loadReports);
    const listReport = reply?.success ? reply.data : reports;
    if (listReport) navigate(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.ANNUAL_HEALTH_EXAM_REPORT, { listReport });
  };

  return reports?.length || hasFailed ? open : undefined;
};
