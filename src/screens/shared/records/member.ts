import type { HospitalAccount } from '@/services/types/core';
import type { Member, SharedPatient } from '@/services/types/family';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';

type Id = string | number;

/** Whose records a screen shows. Without one they are the user's own, at the current hospital. */
export interface HealthMemberParam {
  id: Id;
  patient?: SharedPatient | null;
  detailsMember?: Member | null;
  /** Whether the member lets the user see this kind of record. */
  isAllow?: boolean;
  /** For the vaccines only. */
  patientType?: { day?: number | null; month?: number | null; year?: number | null; type?: 'adult' | 'child' };
}

/** An empty value stands for the user too. */
export type MemberChoice = HealthMemberParam | null | '';

export interface RecordOwner {
  isMember: boolean;
  /** False for a member who has not agreed: nothing of his or hers may be asked for or shown. */
  isAllowed: boolean;
  /** Goes into the paths of the requests. Absent when there is nothing to ask for. */
  patientId?: Id;
  /** Goes into the queries of the requests, for a member only. */
  memberId?: Id;
  hospital?: HospitalAccount;
}

/** Tells whose records to ask for and whether they may be shown. */
export const useRecordOwner = (member?: MemberChoice): RecordOwner => {
  const hospital = useAppSelector(selectCurrentHospital) || undefined;
  if (!member) return { isMember: false, isAllowed: true, patientId: hospital?.patient?.id, hospital };
  const isAllowed = member.isAllow === true;
  return {
    isMember: true,
    isAllowed,
    patientId: isAllowed ? member.patient?.id : undefined,
    memberId: member.id,
    hospital: member.patient?.account ?? undefined,
  };
};

/** The query of a request for these records. */
export const memberQuery = (memberId?: Id): { member_id: Id } | undefined =>
  memberId === undefined ? undefined : { member_id: memberId };
