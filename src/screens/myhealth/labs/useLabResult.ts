import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { memberQuery, useOpenWith, useRecordOwner } from '@/screens/shared/records';
import { LabResultsService } from '@/services/LabResultsService';
import type { LabComparison, LabVisit } from '@/services/types/health';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { LAB_RESULTS, MYHEALTH_RESULTS } = ROUTER_PATH.MYHEALTH_STACK;

export const useLabResult = () => {
  const { member } = useParams<'LabResults'>();
  const { navigate } = useAppNavigation();
  const owner = useRecordOwner(member);
  const { patientId, memberId } = owner;

  const { data, ...visits } = useLoad(
    LabResultsService.GET_LAB_RESULTS_LIST_BY_ID,
    patientId !== undefined && [patientId, memberQuery(memberId)],
    { covers: true },
  );
  // Whoever waits for a result looks at the phone now and then.
  useFresh(visits);

  return {
    owner,
    visits: { ...visits, list: data ?? [] },
    compare: useOpenWith(
      LabResultsService.GET_LAB_COMPARE_BY_ID,
      patientId !== undefined && [patientId, { force: true, ...memberQuery(memberId) }],
      (dataList: LabComparison = {}) =>
        navigate(MYHEALTH_RESULTS.LAB_LIST_MENU, { dataList, key: 'LABCOMPARE', memberName: owner.name }),
    ),
    open: ({ episodes }: LabVisit) =>
      navigate(LAB_RESULTS.LAB_RESULTS_LIST, { listLab: episodes ?? [], ...(member && { member }) }),
  };
};
