import { useLoad } from '@/hooks/useLoad';
import { useFresh } from '@/hooks/useFresh';
import type { MyHealthParams } from '@/screens/myhealth/params';
import { MyHealthService } from '@/services/MyHealthService';
import type { ApiResult, Id } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Checkup } from '@/services/types/health';
import { memberQuery } from '.';

export interface CheckupKey {
  patientId?: Id;
  checkupNo?: string;
  memberId?: Id;
}

type Request<Data> = (patientId: Id, checkupNo: Id, params?: { member_id: Id }) => Promise<ApiResult<Data>>;

const usePart = <Data>(request: Request<Data>, checkup?: CheckupKey) =>
  useLoad(request, checkup && [checkup.patientId ?? '', checkup.checkupNo ?? '', memberQuery(checkup.memberId)]);

/** So many the lists show. */
export const LATEST = 5;

/**
 * Of a member, or the user's own. The server takes those from the current hospital: another one is another question.
 * It counts those of friends, for whom the user has booked, among them: then only all of them hold the user's latest.
 */
export const getLatestCheckups = (
  _hospitalKey?: string,
  member?: Pick<Member, 'id' | 'patient'> | null,
  hasOthers?: boolean,
) =>
  member
    ? MyHealthService.MEMBER_PATIENTS_CHECK_UPS(member.patient?.id ?? '', { limit: LATEST, member_id: member.id })
    : MyHealthService.PATIENTS_ME_CHECK_UPS(hasOthers ? undefined : { limit: LATEST });

/** What the check-up holds, if there is one. Each part loads and fails by itself. */
export const useCheckupReport = (checkup?: CheckupKey) => {
  const detail = usePart(MyHealthService.CHECK_UP_REPORT_DOCTOR_VITAL_SIGNS, checkup);
  const labs = usePart(MyHealthService.CHECK_UP_REPORT_LABS, checkup);
  const xrays = usePart(MyHealthService.CHECK_UP_REPORT_XRAY, checkup);
  // Results come in over two weeks.
  useFresh(detail, labs, xrays);
  return { detail, labs, xrays };
};

export type CheckupReport = ReturnType<typeof useCheckupReport>;

/** Opens a check-up of the user, or of a member. */
export const detailsOf = (
  { checkup_no, patient, doctor }: Checkup,
  member?: Member | null,
  showPage?: ResultKey,
): MyHealthParams['MyHealthResultsDetails'] => ({
  checkup_no,
  patient_id: patient?.id,
  doctor_details: doctor,
  member: member ?? null,
  ...(showPage && { showPage }),
});

export type ResultKey = NonNullable<MyHealthParams['MyHealthResultsDetails']['showPage']>;
