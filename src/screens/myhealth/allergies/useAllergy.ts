import { useCallback, useState } from 'react';
import { useRecordOwner, useRecords } from '@/screens/shared/records';
import { allergyServices } from '@/services/allergyServices';
import type { Allergies } from '@/services/types/health';
import { useAppDispatch } from '@/store';
import { setModalErrorText } from '@/store/modal';

export const useAllergy = () => {
  const dispatch = useAppDispatch();
  const owner = useRecordOwner();
  const { patientId } = owner;
  const [isRefreshing, setRefreshing] = useState(false);

  const getAllergy = useCallback(() => allergyServices.GET_ALLERGY(patientId ?? '', { force: false }), [patientId]);
  const { data, ...load } = useRecords(patientId ? getAllergy : undefined, { silent: true });
  /** The latest answer to a pull, until the records of another hospital are loaded. */
  const [fresh, setFresh] = useState<{ after: typeof getAllergy; data?: Allergies }>();

  /** Asks the hospital itself. Until it answers, and if it cannot, what is known stays in sight. */
  const refresh = async () => {
    if (!patientId) return;
    setRefreshing(true);
    const reply = await allergyServices.GET_ALLERGY(patientId, { force: true });
    setRefreshing(false);
    if (reply.success) setFresh({ after: getAllergy, data: reply.data });
    else
      dispatch(
        setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
      );
  };

  const isFresh = fresh?.after === getAllergy;
  return {
    owner,
    isRefreshing,
    refresh,
    record: isFresh ? fresh.data : data,
    isLoading: load.isLoading && !isFresh,
    hasFailed: load.hasFailed && !isFresh,
    reload: load.reload,
  };
};
