import { useCallback } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { memberQuery, useOpenWith, useRecordOwner, useRecords } from '@/screens/shared/records';
import { LabResultsService } from '@/services/LabResultsService';
import type { LabComparison, LabVisit } from '@/services/types/health';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { LAB_RESULTS, MYHEALTH_RESULTS } = ROUTER_PATH.MYHEALTH_STACK;

export const useLabResult = () => {
  const { member } = useParams<'LabResults'>();
  const { navigate } = useAppNavigation();
  const owner = useRecordOwner(member);
  const { patientId, memberId } = owner;

  const getLabResultsByID = useCallback(
    () => LabResultsService.GET_LAB_RESULTS_LIST_BY_ID(patientId ?? '', memberQuery(memberId)),
    [patientId, memberId],
  );
  const getLabCompareByID = useCallback(
    () => LabResultsService.GET_LAB_COMPARE_BY_ID(patientId ?? '', { force: true, ...memberQuery(memberId) }),
    [patientId, memberId],
  );
  const { data, ...visits } = useRecords(patientId ? getLabResultsByID : undefined);

  const openComparison = useCallback(
    (dataList: LabComparison = {}) => navigate(MYHEALTH_RESULTS.LAB_LIST_MENU, { dataList, key: 'LABCOMPARE' }),
    [navigate],
  );

  return {
    owner,
    visits: { ...visits, list: data ?? [] },
    compare: useOpenWith(patientId ? getLabCompareByID : undefined, openComparison),
    open: ({ episodes }: LabVisit) =>
      navigate(LAB_RESULTS.LAB_RESULTS_LIST, { listLab: episodes ?? [], ...(member && { member }) }),
  };
};
