import type { Language } from '@/constants/languages';

/** Of a record. */
export type Id = string | number;

/** Display texts come from the server in both languages; the screen shows the current one. */
export type Localised<Field extends string> = { [Key in `${Field}_${Language}`]?: string | null };

export interface Page {
  current_page: number;
  last_page: number;
  per_page: number;
  to: number;
  total: number;
}

export interface ErrorBody {
  success?: false;
  error_code?: string;
  error_message?: string;
}

/** `data` and `status` are absent when no answer came. `error` serves diagnostics only. */
export interface ApiFailure {
  success: false;
  data?: ErrorBody;
  status?: number;
  error?: unknown;
  /** Nobody knows whether it has happened: no clear answer came, and no look has told more. */
  isUnknown?: boolean;
}

export interface ApiSuccess<Data, Extra = unknown> {
  success: true;
  data: Data;
  page?: Page;
  token?: string;
  extra?: Extra;
}

/** What every call of a service resolves to; it never rejects for a failed request. */
export type ApiResult<Data = unknown> = ApiSuccess<Data> | ApiFailure;

export interface Profile {
  firstname?: string | null;
  lastname?: string | null;
  cid?: string | null;
  passport?: string | null;
  mobile_no?: string | null;
  email?: string | null;
  birth_date?: string | null;
  gender?: 'male' | 'female' | 'unspecified' | null;
  preferred_language?: string | null;
  profile_picture_uri?: string | null;
  profile_picture_base64?: string | null;
  is_setting_biometric?: boolean | null;
  is_push_notification_enabled?: boolean | null;
}

/** A hospital, as the person's account there shows it. `key` goes out as `account_key`. */
export interface HospitalAccount
  extends
    Localised<'name'>,
    Localised<'shortname'>,
    Localised<'nickname'>,
    Localised<'image_uri'>,
    Localised<'logo_uri'> {
  id?: Id;
  key: string;
  group: 'sv' | 'bm';
  image_uri?: string | null;
  logo_uri?: string | null;
  patient?: AccountPatient | null;
  check?: boolean;
}

export interface AccountPatient {
  id: Id;
  hn?: string | null;
  validated_at?: string | null;
  is_checkup_disabled?: boolean | null;
  /** The hospital sends this patient's receipts by e-mail. */
  has_etax?: boolean | null;
  is_e_tax?: boolean | null;
}

export interface Patient {
  id: Id;
  is_default?: boolean;
  account?: HospitalAccount | null;
  patient_type?: string | null;
  hn?: string | null;
  firstname?: string | null;
  lastname?: string | null;
  age?: { year?: number; month?: number; day?: number } | null;
  patient_age_year?: number | null;
  patient_age_month?: number | null;
  patient_age_day?: number | null;
  validated_at?: string | null;
  validated_by?: string | null;
}

/** A satisfaction survey that is due, with the answers given so far, oldest first. */
export interface Survey {
  uuid: string;
  answers?: { is_answer?: boolean | null }[] | null;
}

export interface User {
  uuid: string;
  has_pin?: boolean;
  profile?: Profile | null;
  /** The user's own hospital records. */
  patients?: Patient[] | null;
  /** Those that bookings for somebody else have opened. */
  others?: Patient[];
  survey?: Survey | null;
}

export interface ConsentCode extends Localised<'name'> {
  code: string;
  approve_code?: string;
  disapprove_code?: string;
  is_approved?: boolean | null;
  created_at?: string | null;
}

export interface ConsentRecord extends Localised<'name'> {
  key: 'term' | 'marketing' | 'health' | 'family';
  document:
    | ({
        id?: Id;
        version?: string;
        consented_at?: string | null;
      } & Localised<'title'> &
        Localised<'body'>)
    | null;
  codes?: ConsentCode[] | null;
}

export interface AppVersion {
  build_version?: string;
  store_uri?: string;
}

export interface ServerConfig {
  app_versions?: { ios?: AppVersion; android?: AppVersion };
  features?: { google_signin?: boolean; csat?: boolean; vaccine_suggestion?: boolean; image_request?: boolean };
  line_oa?: { uri?: string };
  ombrix?: { base_uri?: string };
  metadata?: { vital?: ({ key: string } & Localised<'name'> & Localised<'description'>)[] };
}

/** One entry for each code that the person answered. */
export interface ConsentAnswer {
  codes: { code: string; is_approved: boolean }[];
  giver_id?: Id;
}
