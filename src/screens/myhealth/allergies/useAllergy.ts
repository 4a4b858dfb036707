import { useLoad } from '@/hooks/useLoad';
import { useRecordOwner } from '@/screens/shared/records';
import { allergyServices } from '@/services/allergyServices';

export const useAllergy = () => {
  const owner = useRecordOwner();
  const { patientId } = owner;
  const { data, isLoading, hasFailed, reload } = useLoad(
    allergyServices.GET_ALLERGY,
    patientId !== undefined && [patientId, { force: false }],
    // Whoever looks again asks the hospital itself.
    { again: patientId !== undefined && [patientId, { force: true }], mayBeNone: true },
  );
  return {
    owner,
    record: data,
    isLoading: isLoading && !data,
    isRefreshing: isLoading && !!data,
    hasFailed,
    refresh: reload,
  };
};
