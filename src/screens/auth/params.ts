import type { User } from '@/services/types/core';
import type { ContactType, IdentityPerson, RecordHolder, SocialName } from '@/services/types/signIn';

/** What the registration hands from screen to screen. */
export interface Identity {
  /** The citizen id or the passport number. */
  valueCidPass?: string | null;
  valueEmailPhone?: string | null;
  /** Whatever text the date library reads. */
  valueDob?: string | null;
  /** The registration form has been sent: whoever then skips a hospital doesn't fill it in again. */
  isFormSent?: boolean;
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
  /** `fromBooking`: the way on leads back to the hospitals of the booking. */
  ConnectError: Identity & { fromBooking?: boolean };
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
