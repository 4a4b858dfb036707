import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { handleDisplayName } from '@/screens/shared/display';
import { resultSteps } from '@/screens/shared/records/resultSteps';
import {
  detailsOf,
  type ResultKey,
  getLatestCheckups,
  LATEST,
  useCheckupReport,
} from '@/screens/shared/records/useCheckupReport';
import { useOwnCheckups } from '@/screens/shared/records/useOwnCheckups';
import type { Checkup } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useReportsEntry } from './useReportsEntry';

const { MYHEALTH_RESULTS } = ROUTER_PATH.MYHEALTH_STACK;

export const useMyHealthResults = () => {
  const { member, listReport } = useParams<'MyHealthResults'>();
  const { navigate } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const config = useAppSelector(listConfig);
  const { others } = useAppSelector(userState).user;

  const { data, ...list } = useLoad(
    getLatestCheckups,
    [!member && hospital ? hospital.key : '', member && { id: member.id, patient: member.patient }, !!others],
    { covers: true },
  );
  useFresh(list);
  const ownOf = useOwnCheckups();
  const [latest, ...earlier] = member ? (data ?? []) : ownOf(data).slice(0, LATEST);

  const report = useCheckupReport(
    latest && {
      patientId: member ? member.patient?.id : latest.patient?.id,
      checkupNo: latest.checkup_no,
      memberId: member?.id,
    },
  );

  return {
    memberName: member ? handleDisplayName(undefined, member.member_user) : undefined,
    list,
    latest,
    earlier,
    steps: resultSteps(report, config),
    open: (checkup: Checkup, showPage?: ResultKey) =>
      navigate(MYHEALTH_RESULTS.DETAILS, detailsOf(checkup, member, showPage)),
    /** Only the user's own check-ups can be compared: beside a member's they would pass for that member's. */
    compare: latest && !member ? () => navigate(MYHEALTH_RESULTS.LIST_LAB_RESULTS_COMPARE) : undefined,
    openReports: useReportsEntry(listReport, !member),
  };
};
