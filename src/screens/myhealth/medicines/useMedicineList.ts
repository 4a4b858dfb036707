import { useMemo } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import { memberQuery, useRecordOwner } from '@/screens/shared/records';
import { MedicineService } from '@/services/MedicineService';
import type { Medicine } from '@/services/types/health';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { distinctDoctors, isStay, sortByDoctorOrderCode } from './visits';

export const useMedicineList = () => {
  const { data: visit = {}, member } = useParams<'MedicineList'>();
  const { navigate } = useAppNavigation();
  const { patientId, memberId, name } = useRecordOwner(member);
  const { visit_key } = visit;

  const { data, ...load } = useLoad(
    MedicineService.GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID,
    // Without its key the server would answer with another visit.
    patientId !== undefined && visit_key && [patientId, { visit_key, with_medicines: true, ...memberQuery(memberId) }],
    { covers: true },
  );
  useFresh(load);

  const medicines = useMemo(() => sortByDoctorOrderCode(data?.[0]?.medicines ?? []), [data]);
  const prescribers = distinctDoctors((data ?? []).flatMap((one) => one.medicines ?? []).map(({ doctor }) => doctor));

  return {
    visit,
    member,
    /** Nobody can say what was prescribed at a visit that cannot be named, which does not make it nothing. */
    load: visit_key ? load : { ...load, hasFailed: true },
    medicines,
    doctors: isStay(visit) || !prescribers.length ? distinctDoctors([visit.doctor]) : prescribers,
    open: (detail: Medicine) =>
      navigate(ROUTER_PATH.MYHEALTH_STACK.MEDICINE.MEDICINE_DETAILS, {
        detail,
        mainData: { ...visit, medicines },
        memberName: name,
      }),
  };
};
