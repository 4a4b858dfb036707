import { useMemo } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { memberQuery, useRecordOwner } from '@/screens/shared/records';
import { MedicineService } from '@/services/MedicineService';
import type { MedicineVisit } from '@/services/types/health';
import { useAppDispatch } from '@/store';
import { openModalContact } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { calculateIPD } from './visits';

export const useMedicine = () => {
  const { member } = useParams<'Medicine'>();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const owner = useRecordOwner(member);
  const { patientId, memberId } = owner;

  const { data, ...visits } = useLoad(
    MedicineService.GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID,
    patientId !== undefined && [patientId, memberQuery(memberId)],
    { covers: true },
  );
  // Whoever waits at the pharmacy looks at the phone now and then.
  useFresh(visits);

  return {
    owner,
    visits: { ...visits, list: useMemo(() => calculateIPD(data ?? []), [data]) },
    open: (visit: MedicineVisit) =>
      navigate(ROUTER_PATH.MYHEALTH_STACK.MEDICINE.MEDICINE_LIST, { data: visit, ...(member && { member }) }),
    contact: () => dispatch(openModalContact()),
  };
};
