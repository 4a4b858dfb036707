import type { HospitalAccount, Id } from '@/services/types/core';
import type { MemberChoice } from '@/services/types/family';
import { useAppSelector } from '@/store';
import { handleDisplayName } from '../display';
import { selectCurrentHospital } from '@/store/userHospitals';

export interface RecordOwner {
  isMember: boolean;
  /** A member's, to stand above his or her records. */
  name?: string;
  /** False for a member who has not agreed: nothing of his or hers may be asked for or shown. */
  isAllowed: boolean;
  /**
   * Goes into the paths of the requests. Absent when there is nothing to ask for. Where the server has left it out it is
   * empty, and the requests fail: nothing is known of that record, which does not make it an empty one.
   */
  patientId?: Id;
  /** Goes into the queries of the requests, for a member only. */
  memberId?: Id;
  hospital?: HospitalAccount;
}

/** The name of a member whose records are shown. The user's own need none. */
export const memberName = (member?: MemberChoice): string | undefined =>
  member ? handleDisplayName(undefined, member.detailsMember?.member_user) || undefined : undefined;

/** Tells whose records to ask for and whether they may be shown. */
export const useRecordOwner = (member?: MemberChoice): RecordOwner => {
  const hospital = useAppSelector(selectCurrentHospital) || undefined;
  if (!member) {
    return { isMember: false, isAllowed: true, patientId: hospital && (hospital.patient?.id ?? ''), hospital };
  }
  const isAllowed = member.isAllow === true;
  return {
    isMember: true,
    name: memberName(member),
    isAllowed,
    patientId: isAllowed ? (member.patient?.id ?? '') : undefined,
    memberId: member.id,
    hospital: member.patient?.account ?? undefined,
  };
};

/** The query of a request for these records. */
export const memberQuery = (memberId?: Id): { member_id: Id } | undefined =>
  memberId === undefined ? undefined : { member_id: memberId };
