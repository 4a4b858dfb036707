/*
 * Describes the health data that the accordions draw: lab values, radiology reports, vaccines and
 * allergies. Nearly every field may be absent or null, so whoever reads one needs a fallback.
 * Vaccines nest from age range to group to row, and lab values sit in groups.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { Language } from '@/constants/languages';
import type { Id, Localised } from '@/services/types/core';
import type { Flag } from '@/services/types/health';

export interface TitleStyle {
  customStyleTitle?: StyleProp<TextStyle>;
}

export interface LabValue {
  code?: string | null;
  /**
   * Goes through the same flag table as the verdict: true, 1 and "1" show the value, anything else
   * hides it.
   */
  is_active?: Flag | null;
  name_en?: string | null;
  description_th?: string | null;
  description_en?: string | null;
  result_value?: string | number | null;
  /** Null or absent: no verdict. */
  pass_result?: Flag | null;
  /**
   * Free text, so it may hold a range, a limit such as "< 200", a word or a unit.
   */
  normal_result_value?: string | null;
}

export interface LabGroup {
  id?: string;
  name?: string | null;
  results?: LabValue[] | null;
}

export interface RadiologyReport {
  name_en?: string | null;
  request_no?: string | null;
  request_date?: string | null;
  result_detail?: string | null;
  result_doctor?: string | null;
}

export interface VaccineRow {
  short_name?: string | null;
  next_dose_no?: number | null;
  vaccine_detail?: Localised<'name'> | null;
}

export interface VaccineGroup extends Localised<'name'> {
  id?: Id;
  date?: string | null;
  age?: number | null;
  list?: VaccineRow[] | null;
}

export interface VaccineAgeRange extends Localised<'name'> {
  id?: Id;
  listRangeTimes?: VaccineGroup[] | null;
}

export interface MasterVaccine {
  /** The vaccine's short name in lower case. */
  keyMap?: string;
  /**
   * Further fields are unknown and must be narrowed before use.
   */
  [field: string]: unknown;
}

export interface InformationSection {
  id?: Id;
  title?: string;
  details?: string | null;
}

/**
 * The text as a whole may be null, and so may either language within it.
 */
type AllergyText = Partial<Record<Language, string | null>> | null;

export interface AllergyEntry {
  title?: AllergyText;
  detail?: AllergyText;
  remark?: AllergyText;
}

/**
 * These names are at once the fields of the record, the start of entry ids and the end of the
 * translation keys, so a rename must reach all three.
 */
export type AllergyGroup = 'allergies_info' | 'side_effects_info' | 'precautions_medicines_info';
export type AllergyRecord = Partial<Record<AllergyGroup, AllergyEntry[] | null>>;
