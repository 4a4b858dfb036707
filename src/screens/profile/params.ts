import type { RouteName } from '@/constants/routeNames';
import type { FamilyParams } from '@/screens/family/params';
import type { ConsentRecord, Id, Profile } from '@/services/types/core';
import type { Address } from '@/services/types/profile';

/** Whose address list has opened the address form. */
export type AddressStack = 'profile' | 'myImage' | 'payment';

export type ProfileEditType = 'fullName' | 'gender' | 'cid' | 'passport' | 'mobile_no' | 'email';

/** The contacts that a one-time code proves. */
export type ContactProvider = 'mobile_no' | 'email';

/** What each screen of the profile area takes. */
export interface ProfileParams extends FamilyParams {
  ProfileEdit: { type?: ProfileEditType };
  /** With `is_add_address` the record only fills in a new address: it may be the person's own profile. */
  InputAddressProfile: { addressData?: Address | Profile; stack?: AddressStack; is_add_address?: boolean };
  /** Without `nextPage` the consent screens go back once the answer is saved. */
  TermsOfUse: { nextPage?: RouteName | '' | null; selectHospital?: unknown } | undefined;
  MarketingPolicy: { nextPage?: RouteName | '' | null; isBack?: boolean } | undefined;
  HealthConsent: { nextPage?: RouteName | '' | null; isBack?: boolean } | undefined;
  MarketingPolicyDetails: { marketingPolicy?: ConsentRecord };
  HealthConsentDetails: { healthPolicy?: ConsentRecord };
  /** With `fromVt2` the list is the last step of the way from the previous app. Its own steps lead it there and back. */
  ConnectAccount: { refresh?: 'true' | 'false'; fromVt2?: boolean };
  /** Without `value` the contact is a new one. */
  FormEditConnectAccount: { providerType?: ContactProvider; value?: string; fromVt2?: boolean };
  ConfirmOTPConnectAccount: {
    providerType?: ContactProvider;
    refCode?: string;
    value?: string;
    fromVt2?: boolean;
  };
  ResultConnectAccount: { result?: 'success' | 'fail'; fromVt2?: boolean };
  /** The order that the person has just cancelled. Nobody reads which: that it comes makes the list load anew. */
  HistoryPackage: { cancelled: Id } | undefined;
  ConfirmDisConnectAccount: { type?: ContactProvider; value?: string; fromVt2?: boolean };
}
