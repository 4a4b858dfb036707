import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { memberQuery, useRecordOwner } from '@/screens/shared/records';
import { LabResultsService } from '@/services/LabResultsService';
import { useParams } from '@/utils/navigation';

export const useLabResultDetails = () => {
  const { requestKey = '0', clinic, member } = useParams<'LabResultsDetails'>();
  const { patientId, memberId } = useRecordOwner(member);
  const load = useLoad(
    LabResultsService.GET_LAB_RESULTS_LIST_DETAILS,
    patientId !== undefined && [patientId, requestKey, memberQuery(memberId)],
    { covers: true },
  );
  useFresh(load);
  return { clinic, member, ...load };
};
