import type { AuthParams } from '@/screens/auth/params';
import type { ProfileParams } from '@/screens/profile/params';

/** What the teleconsultation screens take. */
export interface TeleconsultationParams {
  /** Who comes from the sign-in brings what the identity form needs. */
  Consent: Partial<AuthParams['ConSent']> | undefined;
  /** 0 before the logins are merged, 1 afterwards. */
  AccountSyncProgress: { step?: 0 | 1 } | undefined;
  TermOfOnlineService: ProfileParams['TermsOfUse'];
}
