import type { ConsentRecord, HospitalAccount, Id, Localised, Profile } from './core';
import type { DozEdave } from './home';

export interface RelationType extends Localised<'name'> {
  type: string;
}

/** A patient record that a member or the user shares. */
export interface SharedPatient {
  id: Id;
  hn?: string | null;
  account?: HospitalAccount | null;
  age_year?: number | null;
  age_month?: number | null;
  age_day?: number | null;
}

/** A person for whom the user acts. */
export interface Member {
  id: Id;
  member_user?: { profile?: Profile | null } | null;
  relation?: RelationType | null;
  relation_other?: string | null;
  patient?: SharedPatient | null;
  has_current_family_consent?: boolean;
  /** These two come with one member, not with the list. */
  consent?: ConsentRecord | null;
  dozedave?: DozEdave | null;
}

/** A person who acts for the user. */
export interface Giver {
  id: Id;
  giver_firstname?: string | null;
  giver_lastname?: string | null;
  giver_relation?: RelationType | null;
  giver_relation_other?: string | null;
  giver_user?: { profile?: Profile | null } | null;
  patient?: SharedPatient | null;
}

export interface GiverInvitation {
  giver_cid?: string;
  giver_passport?: string;
  giver_firstname: string;
  giver_lastname: string;
  giver_relation_type?: string;
  giver_relation_other?: string;
}

export interface Invitation {
  code: string;
  created_at?: string | null;
  expired_at?: string | null;
}

export interface MemberJoinBody {
  relation_type?: string;
  relation_other?: string;
  code: string;
}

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
