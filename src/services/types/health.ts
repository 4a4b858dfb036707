import type { HospitalAccount, Id, Localised } from './core';

export interface Medicine extends Localised<'dose_memo'> {
  doctor?: (Localised<'name'> & { doctor_order_code?: string | null }) | null;
  stock?: Localised<'name'> | null;
  quantity?: number | string | null;
}

export interface MedicineVisit {
  /** "opd" is a visit, everything else a stay. */
  type?: 'opd' | 'ipd' | (string & {});
  visit_key?: string;
  visit_date?: string | null;
  discharge_date?: string | null;
  medicine_at?: string | null;
  vn_an?: string | null;
  clinics?: Localised<'name'>[] | null;
  doctor?: Localised<'name'> | null;
  /** Only when asked for. */
  medicines?: Medicine[] | null;
}

/** Some laboratories say 1 and 0, or write it as a text. */
export type Flag = boolean | number | string;

export interface LabValue extends Localised<'description'> {
  code?: string;
  name_en?: string | null;
  is_active?: Flag;
  result_value?: string | number | null;
  /** Null when nobody judged the value. */
  pass_result?: Flag | null;
  normal_result_value?: string | null;
  result_date?: string | null;
}

/** Values by lab group, such as "HEMATOLOGY". */
export type LabGroups = Record<string, LabValue[]>;

export interface LabEpisode {
  request_key?: Id | null;
  request_no?: Id | null;
  request_at?: string | null;
  receive_at?: string | null;
  clinic?: (Localised<'name'> & { id?: Id }) | null;
}

/** One lab request with its values. */
export interface LabRequest {
  visit_date?: string | null;
  vn?: string | null;
  lab_results?: {
    results?: {
      lab_name?: string | null;
      result_value?: string | number | null;
      result_unit_name?: string | null;
      result_pass?: Flag | null;
      normal_result_value?: string | null;
    } | null;
  }[];
}

export interface LabVisit {
  visit_date?: string | null;
  vn?: string | null;
  episodes?: LabEpisode[] | null;
}

/** Lab groups by the date of their results. */
export type LabComparison = Record<string, LabGroups>;

export interface Checkup {
  checkup_no: string;
  checkup_no_text?: string | null;
  visit_date?: string | null;
  vn?: string | null;
  hn?: string | null;
  account?: HospitalAccount | null;
  patient?: { id: Id } | null;
  doctor?: (Localised<'name'> & { image_uri?: string | null }) | null;
  is_current?: boolean;
  /** These two only when asked for. */
  vital?: Record<string, string>;
  labs?: LabGroups;
}

/** The doctor's summary; every field that is not named here is the value of a vital sign. */
export interface CheckupDetail {
  summary_memo?: string | null;
  visit_date?: string | null;
  hn?: string | null;
  vn?: string | null;
  clinic?: unknown;
  checkup_no?: string;
  checkup_name?: string | null;
  account?: HospitalAccount | null;
  doctor?: unknown;
  [vitalSign: string]: unknown;
}

export interface CheckupXray {
  name_en?: string | null;
  request_no?: string | null;
  request_date?: string | null;
  result_detail?: string | null;
  result_doctor?: string | null;
  result_image?: string | null;
}

export interface AnnualReportFile {
  report_date?: string | null;
  name?: string | null;
  file_uri?: string | null;
}

/** A hospital with the reports that it made; they are listed under keys of the server's own. */
export interface AnnualReport extends Omit<HospitalAccount, 'patient'> {
  patient?: { hn?: string | null; checkup_reports?: Record<string, AnnualReportFile> | null } | null;
}

export interface XrayStudy {
  name_en?: string | null;
  accession_no: string;
  request_no?: string | null;
  result_date?: string | null;
  detail?: string | null;
  can_view?: boolean;
}

export interface XrayResult {
  vn?: string | null;
  an?: string | null;
  result_date?: string | null;
  account?: HospitalAccount | null;
  clinic?: Localised<'name'> | null;
  studies?: XrayStudy[] | null;
}

export interface VaccineDetail
  extends
    Localised<'name'>,
    Localised<'general_info'>,
    Localised<'indication'>,
    Localised<'prohibition'>,
    Localised<'vaccinate'>,
    Localised<'side_effect'>,
    Localised<'ingredient'> {
  code?: string;
}

export interface VaccineSuggestion {
  start_date?: string | null;
  short_name?: string | null;
  next_dose_no?: number | null;
  vaccine_detail?: VaccineDetail | null;
}

export interface VaccineSuggestions {
  /** Goes back with the requests for the history and the bought vaccines. */
  vaccine_suggestion_key?: string;
  age?: number;
  suggestions?: VaccineSuggestion[] | null;
}

/** The group's name is in `vitaro_th` and `vitaro_en`. */
export interface VaccineRecord extends Localised<'name'>, Localised<'vitaro'> {
  history_id?: Id;
  /** "his": the hospital recorded it; "vitaro": the user did. */
  source?: 'his' | 'vitaro' | (string & {});
  used_date?: string | null;
  make_at?: string | null;
  short_name?: string | null;
  dose_no?: number | string | null;
  dose_count?: number | string | null;
  max_dose?: number | null;
  vaccine_detail?: VaccineDetail | null;
  account?: Localised<'name'> | null;
  note?: string | null;
}

export interface BoughtVaccine extends Localised<'name'>, Localised<'vitaro'>, Localised<'facility'> {
  is_package?: boolean;
  dose_no?: number | string | null;
}

export interface VaccineGroup extends Localised<'name'> {
  id: Id;
}

/** Each field only when it is filled. */
export interface OwnVaccineFields {
  hospital_name?: string;
  vaccine_group_id?: Id;
  /** Null takes back what the record says. */
  dose_no?: number | null;
  make_date?: string;
  note?: string | null;
}

/** The vaccines for children, by stock code. */
export type ChildVaccines = Record<string, { vaccine_detail?: VaccineDetail | null }>;

export type ImageRequestBody = { type: 'cd'; address_id: Id } | { type: 'email'; email: string };

/** Each time is set once the request has come so far. */
export interface ImageRequest {
  type?: 'cd' | 'email' | (string & {});
  created_at?: string | null;
  allocate_at?: string | null;
  pickup_at?: string | null;
  success_at?: string | null;
  fail_at?: string | null;
  cancelled_at?: string | null;
  /** One of two codes, or a free text from the hospital. */
  cancel_reason?: 'no_information_found' | 'change_delivery_destination' | (string & {}) | null;
  /** Where the post has the CD. */
  item_code?: string | null;
}

/** Unlike other records, these are keyed by the language alone. */
type Words = { th?: string | null; en?: string | null } | null;

export interface Allergy {
  title?: Words;
  detail?: Words;
  remark?: Words;
  make_at?: string | null;
}

export interface Allergies {
  allergies_info?: Allergy[] | null;
  side_effects_info?: Allergy[] | null;
  precautions_medicines_info?: Allergy[] | null;
}
