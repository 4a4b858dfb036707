import type { HospitalAccount, Id, Localised } from './core';

export interface Specialty extends Localised<'name'> {
  image_uri?: string | null;
}

type Year = number | string | null;

export interface Doctor extends Localised<'name'> {
  id: Id;
  image_uri?: string | null;
  clinic?: (Localised<'name'> & { id?: Id; image_uri?: string | null }) | null;
  specialty?: Specialty | null;
  /** Absent means that the doctor can be booked. */
  can_online_appointment?: boolean;
  /** `like_at` is empty unless the doctor is a favourite. */
  me?: { like_at?: string | null } | null;
  works?: { workplace?: string | null; position?: string | null; start_year?: Year; end_year?: Year }[] | null;
  studies?: { education?: string | null; institution?: string | null }[] | null;
}

export interface Clinic extends Localised<'name'> {
  id: Id;
  image_uri?: string | null;
  doctors?: Doctor[] | null;
  account?: HospitalAccount | null;
  is_active?: boolean;
  is_company_checkup?: boolean;
  /** The clinic can be booked without naming a doctor. */
  is_not_specific_appointment?: boolean;
}

export interface Symptom extends Localised<'name'> {
  id: Id;
}

export interface SymptomGroup extends Localised<'name'> {
  id: Id;
  image_uri?: string | null;
  symptoms?: Symptom[] | null;
}

/** Who pays: "SELFPAY", "SSO" and others. */
export interface MedicalRight extends Localised<'name'> {
  key: string;
  is_sso?: boolean;
}

interface Booking {
  /** A booking must precede its slot by so many hours. */
  advance_booking_hours?: number;
  datetable_display_days?: number;
}

export interface DateTable extends Booking {
  date_list?: { date: string; status?: boolean }[];
}

export type TimeOfDay = 'morning' | 'afternoon' | 'evening';

export interface TimeSlot {
  id: Id;
  time_from?: string;
  time_to?: string;
  is_available?: boolean;
}

export interface TimeTable extends Booking {
  times_list?: { time_of_day: TimeOfDay; time_slots?: TimeSlot[] }[];
}

export type AppointmentStatus = 'WAITING' | 'APPROVED' | 'CONFIRMED' | 'CANCELLED';

/** These notes are keyed by the language alone. */
type Note = { th?: string | null; en?: string | null } | null;

export interface Appointment extends Localised<'patient_name'> {
  appointment_id?: Id;
  /** The same id, as the replies to booking and changing name it. */
  id?: Id;
  patient_id?: Id;
  appointment_no?: string | null;
  appointment_at?: string | null;
  status?: ({ key: AppointmentStatus | (string & {}) } & Localised<'name'>) | null;
  account?: HospitalAccount | null;
  hn?: string | null;
  vn?: string | null;
  clinic?: (Partial<Clinic> & Localised<'name'>) | null;
  doctor?: Partial<Doctor> | null;
  room_info?: Localised<'name'> | null;
  med_right?: MedicalRight | null;
  contract_company?: { id: Id; name?: string | null } | null;
  patient_name?: string | null;
  patient?: {
    firstname?: string | null;
    lastname?: string | null;
    firstname_en?: string | null;
    lastname_en?: string | null;
  } | null;
  mobile_phone?: string | null;
  telephone_no?: string | null;
  procedure?: string | null;
  logs?: { type?: string; change_reason_remark?: string | null }[];
  appmnt_procedure?: Note;
  appmnt_procedure_remark?: Note;
  appmnt_remark_memo?: Note;
  appmnt_name_remarks?: Note;
  source?: string | null;
  is_can_confirm?: boolean;
  is_can_cancel?: boolean;
  is_can_change?: boolean;
}

export interface NewAppointmentBody {
  med_right_key?: string;
  clinic_id?: Id;
  doctor_id?: Id;
  procedure?: string;
  contract_company_id?: Id;
  date?: string;
  time_slot_id?: Id;
  member_id?: Id;
  mobile_phone?: string;
  order_package_id?: Id;
}

export interface ChangedAppointmentBody {
  time_slot_id: Id;
  date: string;
  contract_company_id?: Id;
  member_id?: Id;
}

export interface CancelledAppointmentBody {
  cancel_reason_key?: string;
  cancel_reason_remark?: string;
  member_id?: Id;
}

export interface CancelReason extends Localised<'name'> {
  id: Id;
  /** "USER_OTHER" asks for a text. */
  key: string;
}

/** A company that pays check-ups or treatment for its people. */
export interface ContractCompany {
  id: Id;
  name?: string | null;
  code?: string | null;
  account_key?: string;
  is_active?: boolean;
  is_can_checkup?: boolean;
}

export interface CompanyPackageItem {
  name?: string | null;
  total_price?: number | null;
}

type ProgrammeItems = Localised<'name'>[];

/** Every key that is not named here holds the items of one way of paying. */
export interface CompanyPackage {
  price_limit?: number | null;
  standard_packages?: { labs?: ProgrammeItems; treatments?: ProgrammeItems; xrays?: ProgrammeItems }[];
  [wayOfPaying: string]: unknown;
}
