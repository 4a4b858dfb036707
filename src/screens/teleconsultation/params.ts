import type { AuthParams } from '@/screens/auth/params';
import type { ProfileParams } from '@/screens/profile/params';
import type { Id } from '@/services/types/core';
import type { PlatformClinic, PlatformDoctor } from '@/services/types/teleconsultation';

interface DoctorListParams {
  /** The first page, where it has been loaded already. */
  data?: PlatformDoctor[] | null;
  /** The doctors of the clinic `clinicID` instead of all. */
  is_has_clinic?: boolean;
  clinicID?: PlatformClinic['id'];
}

/** What the teleconsultation screens take. */
export interface TeleconsultationParams {
  /** Who comes from the sign-in brings what the identity form needs. */
  Consent: Partial<AuthParams['ConSent']> | undefined;
  /** 0 before the logins are merged, 1 afterwards. */
  AccountSyncProgress: { step?: 0 | 1 } | undefined;
  TermOfOnlineService: ProfileParams['TermsOfUse'];
  DoctorList: DoctorListParams | undefined;
  DoctorSelectByClinic: DoctorListParams | undefined;
  SymptomsCheckList_1: { step?: number } | undefined;
  /** The clinic by name: the booking record keeps its id alone. */
  SymptomsCheckList_2: { clinic?: PlatformClinic } | undefined;
  ConfereceCall: { isConnected?: boolean } | undefined;
  QarTeleSeachClinic: { isConnected?: boolean } | undefined;
  QarIframe: { visit_id: Id };
  LoadingPageSyncForTele: { qar?: boolean; step?: 0 | 1 | 2 } | undefined;
}
