import { useCallback } from 'react';
import { MyHealthService } from '@/services/MyHealthService';
import type { ApiResult } from '@/services/types/core';
import type { Checkup } from '@/services/types/health';
import type { Member } from '@/services/types/family';
import type { MyHealthParams } from '@/screens/myhealth/params';
import { memberQuery, useRecords } from '.';

type Id = string | number;

export interface CheckupKey {
  patientId?: Id;
  checkupNo?: string;
  memberId?: Id;
}

type Request<Data> = (patientId: Id, checkupNo: Id, params?: { member_id: Id }) => Promise<ApiResult<Data>>;

const usePart = <Data>(request: Request<Data>, { patientId, checkupNo, memberId }: CheckupKey) => {
  const load = useCallback(
    () => request(patientId ?? '', checkupNo ?? '', memberQuery(memberId)),
    [request, patientId, checkupNo, memberId],
  );
  return useRecords(patientId && checkupNo ? load : undefined, { silent: true });
};

/** What the check-up holds. Each part loads and fails by itself. */
export const useCheckupReport = (checkup: CheckupKey) => ({
  detail: usePart(MyHealthService.CHECK_UP_REPORT_DOCTOR_VITAL_SIGNS, checkup),
  labs: usePart(MyHealthService.CHECK_UP_REPORT_LABS, checkup),
  xrays: usePart(MyHealthService.CHECK_UP_REPORT_XRAY, checkup),
});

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
