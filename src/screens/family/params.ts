import type { ConsentRecord, HospitalAccount, Id } from '@/services/types/core';
import type { Invitation, RelationType } from '@/services/types/family';

/** A relation with the person's own words for it, where none of the list fits. */
export interface ChosenRelation extends RelationType {
  relationOther: string;
}

/** What each screen of the family area takes. */
export interface FamilyParams {
  /** The title of the tab that a push message is about, or on which something has just changed. */
  MyFamilyHome: { isNotifiction?: string | false } | undefined;
  StepAddMyFamily: { type: 'family' | 'caregiver' };
  AddCaregiver: { selectHospital?: HospitalAccount };
  /** Joins with the code, or hands the choice back to the form of an invitation. */
  AddRelation: {
    codeInvite?: string | null;
    formAddCaregiver?: boolean;
    selectRelation?: ChosenRelation | null;
    setSelectRelation?: (relation: ChosenRelation) => void;
  };
  InformationFamily: { memberId: Id };
  /** With "caregiver" the person can be let go. */
  InformationPermissionConsent: { typeFamily?: string; giverId?: Id };
  /**
   * With a `memberId` the document can only be read. What an answer does is up to the screen that asks, which closes the
   * document once it has been saved.
   */
  HealthConsentCaregivers: {
    consentFamilyData?: ConsentRecord | null;
    memberId?: Id | null;
    onCancel?: (isApproved: false, close: () => void) => unknown;
    onConfirmConsent?: (isApproved: true, close: () => void) => unknown;
  };
  QrCodeInviteCaregiver: { data: Invitation; hospital?: HospitalAccount };
  ScanError: {
    title: string;
    subTitle?: string;
    /** "success", or else a failure. */
    type: string;
    errorCode?: string | null;
    /** Without it the page closes to the screen below. */
    onPress?: () => void;
  };
}
