import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { MyHealthService } from '@/services/MyHealthService';
import type { AnnualReport } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { listReports } from './annualReports';

/**
 * Opens the user's yearly reports; absent when there are none. Whoever came here faster than the reports did
 * finds them all the same, and after a failure the press asks again.
 */
export const useReportsEntry = (given: AnnualReport[] | null | undefined, isOwn: boolean) => {
  const { navigate } = useAppNavigation();
  const request = useRequest();
  const isGiven = !!given?.length;
  const { user } = useAppSelector(userState);
  const { data, hasFailed } = useLoad(MyHealthService.CHECK_UP_REPORT, isOwn && !isGiven && []);
  const reports = isGiven ? given : data && listReports(data, user);

  const open = async () => {
    const reply = reports ? undefined : await request(MyHealthService.CHECK_UP_REPORT);
    const listReport = reply?.success ? listReports(reply.data, user) : reports;
    if (listReport) navigate(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.ANNUAL_HEALTH_EXAM_REPORT, { listReport });
  };

  return reports?.length || hasFailed ? open : undefined;
};
