import type { HospitalAccount, Id, Profile } from './core';

export interface SignInTokens {
  access_token?: string;
  refresh_token?: string;
}

/** Names the one-time code that was sent; it goes back with the login. */
export interface OtpReference {
  ref_no?: string;
}

export interface OtpBody {
  provider: 'mobile_no' | 'email';
  mobile_no?: string;
  email?: string;
  lang?: string;
}

export type LoginBody =
  | { provider: 'mobile_no' | 'email'; ref_no?: string; password?: string }
  | { provider: 'apple' | 'google'; access_token?: string | null }
  | { provider: 'qar'; code?: string }
  /** The session of the previous generation of the app. */
  | { provider: 'vt2'; token?: string }
  | { provider: 'pin'; user_uuid?: string | null; password?: string }
  | SignatureBody;

/** "nounce" is how the server spells it. */
export interface SignatureBody {
  provider: 'rsa';
  signature?: string | null;
  nounce?: string;
}

export interface PublicKeyBody extends SignatureBody {
  public_key?: string | null;
}

export interface PinBody {
  old_password?: string;
  new_password: string;
}

export interface LoginMethod {
  provider: 'mobile_no' | 'email' | 'apple' | 'google' | (string & {});
  provider_id?: string | null;
}

/** A login of another account that can be joined to this one. */
export interface MergeableLogin extends LoginMethod {
  provider_name?: string | null;
  is_primary?: boolean;
  user_uuid?: string;
  is_active?: boolean;
  lastseen_at?: string | null;
}

/** What the forgotten PIN may be proved by. */
export interface KnownUser {
  is_active?: boolean;
  has_pin?: boolean;
  logins?: LoginMethod[] | null;
}

/** Either the one-time code that proved a hospital record, or the person for whom to open a new one. */
export type NewPatientBody =
  | { ref_no?: string; password?: string }
  | (Pick<Profile, 'firstname' | 'lastname' | 'birth_date' | 'gender' | 'mobile_no' | 'cid' | 'preferred_language'> & {
      account_key: string;
    });

export interface AuthorisationCode {
  code?: string;
}

/** A contact that the server shows only in part. The digest proves one that the person types in full. */
export interface MaskedContact {
  masked?: string | null;
  md5?: string | null;
}

/** A hospital account, or a login: whatever holds the contact that is to be proved. */
export interface RecordHolder extends Partial<Omit<HospitalAccount, 'patient'>> {
  patient?: {
    id?: Id;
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

/** An account with the contact that proves whose record it holds. */
export type OfferedAccount = HospitalAccount & Pick<RecordHolder, 'patient'>;
