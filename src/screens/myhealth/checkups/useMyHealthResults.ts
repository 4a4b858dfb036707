import { useCallback } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { handleDisplayName } from '@/screens/shared/display';
import { useRecords } from '@/screens/shared/records';
import { resultSteps } from '@/screens/shared/records/resultSteps';
import { detailsOf, type ResultKey, useCheckupReport } from '@/screens/shared/records/useCheckupReport';
import { MyHealthService } from '@/services/MyHealthService';
import type { Checkup } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useReportsEntry } from './useReportsEntry';

const { MYHEALTH_RESULTS } = ROUTER_PATH.MYHEALTH_STACK;
const LIMIT = 5;

export const useMyHealthResults = () => {
  const { member, listReport } = useParams<'MyHealthResults'>();
  const { navigate } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const config = useAppSelector(listConfig);

  const isMember = !!member;
  const memberId = member?.id;
  const memberPatientId = member?.patient?.id;
  const hospitalKey = !member && hospital ? hospital.key : '';
  const loadCheckups = useCallback(
    () =>
      isMember
        ? MyHealthService.MEMBER_PATIENTS_CHECK_UPS(memberPatientId ?? '', { limit: LIMIT, member_id: memberId })
        : MyHealthService.PATIENTS_ME_CHECK_UPS({ limit: LIMIT }),
    // Another hospital brings the list anew.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [isMember, memberId, memberPatientId, hospitalKey],
  );
  const { data = [], ...list } = useRecords(loadCheckups, { noMessage: true });
  const [latest, ...earlier] = data ?? [];

  const report = useCheckupReport({
    patientId: member ? memberPatientId : latest?.patient?.id,
    checkupNo: latest?.checkup_no,
    memberId,
  });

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
