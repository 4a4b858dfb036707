import type { HospitalAccount, Profile, User } from '@/services/types/core';

/** A contact that the server shows only in part. The digest proves one that the person types in full. */
export interface MaskedContact {
  masked?: string | null;
  md5?: string | null;
}

/** A hospital account, or a login: whatever holds the contact that is to be proved. */
export interface RecordHolder extends Partial<Omit<HospitalAccount, 'patient'>> {
  patient?: {
    id?: number | string;
    masked_mobile_no?: MaskedContact | null;
    masked_email?: MaskedContact | null;
  } | null;
}

export type ContactType = 'phone' | 'email';

/** The names that Apple or Google gave with the sign-in. */
export type SocialName = Pick<Profile, 'firstname' | 'lastname'>;

/** What the identity form knows of somebody who has no profile yet. */
export interface IdentityPerson extends SocialName {
  phone?: string;
  email?: string;
  gender?: 'male' | 'female';
}

/** What the registration hands from screen to screen. */
export interface Identity {
  /** The citizen id or the passport number. */
  valueCidPass?: string | null;
  valueEmailPhone?: string | null;
  /** Whatever text the date library reads. */
  valueDob?: string | null;
}

interface WithUser extends Identity {
  valueUser?: Partial<User> | IdentityPerson;
}

interface ProvenContact extends Identity {
  type?: ContactType;
  hospital?: RecordHolder;
}

interface SentCode {
  /** The phone number or the e-mail address that the code went to. */
  value?: string;
  refCode?: string;
}

/** What each screen of the sign-in takes. */
export interface AuthParams {
  Splash: undefined;
  Login: { qar?: boolean } | undefined;
  LoginMigrate: undefined;
  LoginQAR: undefined;
  PDPA: undefined;
  InputLogin: { qar?: boolean } | undefined;
  InputOTP: SentCode & { qar?: boolean };
  ConSent: {
    inputEmailPhone?: string;
    nameSocial?: SocialName;
    hospital?: RecordHolder;
    /** How the person signed in: with the PIN, or by any other way. */
    type?: 'checkPin' | 'login';
  };
  InputCidPassport: { inputEmailPhone?: string; nameSocial?: SocialName };
  SearchData: WithUser;
  ChoseHospital: WithUser & { refresh?: boolean; fromSearchData?: boolean };
  ConfirmInputLogin: ProvenContact;
  ConfirmOTPLogin: ProvenContact & SentCode;
  ConnectHospital: Identity & { hospital?: RecordHolder; valueInput?: string };
  ConnectError: WithUser;
  /** `skipCreate`: the profile is still to be created. `previewOnly`: the hospital's data stay as they are. */
  FormRegister: WithUser & { skipCreate?: boolean; previewOnly?: boolean };
  ConfirmUserHospital: { hospital?: RecordHolder };
  SuccessRegister: undefined;
  /** `isFirstTime` hides the way to replace a forgotten PIN. */
  PinCode: { isFirstTime: boolean };
  ListAccountsForgetPin: undefined;
  ConnectPhoneVt2: undefined;
  ConnectInputLoginVt2: undefined;
  ConnectInputOTPPhoneVt2: SentCode;
}
