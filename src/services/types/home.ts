import type { HospitalAccount, Id, Localised } from './core';
import type { LoginMethod } from './signIn';

/** The fit points of a patient. */
export interface DozEdave {
  dozedave_member?: { point?: number | null } | null;
  access_uri?: string | null;
}

export interface SmartNavigationLists {
  payments?: SmartNavigation[] | null;
  doctor_queues?: SmartNavigation[] | null;
  today_visits?: SmartNavigation[] | null;
  appointments?: SmartNavigation[] | null;
}

export type DoctorQueueEvent =
  | 'NEW'
  | 'CALL'
  | 'APPROVED'
  | 'DRUG_GET'
  | 'DRUG_WAIT'
  | 'CASH_WAIT'
  | 'CLOSE'
  | 'CHANGE_ROOM'
  | 'SPECIFY_ROOM'
  | 'SOON'
  | 'HOLD';

/** A card of the home screen that leads to what the person has to do next. */
export interface SmartNavigation {
  /** The list that the card came from; the app adds it. */
  cardKey?: keyof SmartNavigationLists;
  id?: Id;
  hn?: string | null;
  vn_an?: string | null;
  account?: HospitalAccount | null;
  member_id?: Id | null;

  member_detail?: {
    user_patient?: {
      patient?: {
        firstname?: string | null;
        lastname?: string | null;
        firstname_en?: string | null;
        lastname_en?: string | null;
      } | null;
    } | null;
    relation?: Localised<'name'> | null;
  } | null;
  created_at?: string | null;
  total_net_amt?: number | string | null;

  event?: DoctorQueueEvent | (string & {});
  queue_no?: string | number | null;
  room?: string | null;
  clinic_queue_count?: number | null;
  room_queue_count?: number | null;
  invoice_id?: Id | null;

  appointment_id?: Id;
  appointment_date?: string | null;
  appointment_at?: string | null;
  status?: { key: string } | null;
  /** A text in a queue, a record in a visit. */
  clinic?: string | Localised<'name'> | null;
}

export interface Banner {
  id: Id;
  name?: string;
  image_th_uri?: string | null;
  image_en_uri?: string | null;
  link_uri?: string | null;
}

export type Announcement = Banner;

export type NotificationType = 'health' | 'finance' | 'queue' | 'other';

export interface NotificationItem extends Localised<'alert_title'>, Localised<'alert_body'> {
  id: Id;
  notification_type?: NotificationType | (string & {});
  notified_at?: string | null;
  created_at?: string | null;
  /** Empty while unread. */
  acknowledged_at?: string | null;
  click_action?: string | null;
  click_id?: Id | null;
  source_id?: Id | null;
  member_id?: Id | null;
  patient_id?: Id | null;
}

/** Unread notifications by their type. */
export type NotificationCounts = Record<string, number>;

export interface Article extends Localised<'title'>, Localised<'content'> {
  id: Id;
  cover_image_thumbnail_uri?: string | null;
  cover_image_medium_uri?: string | null;
  website_created_at?: string | null;
  account?: HospitalAccount | null;
  me?: { like_at?: string | null } | null;
}

export interface FitVideo extends Localised<'name'> {
  id: Id;
  image_th_uri?: string | null;
  image_en_uri?: string | null;
  link_uri?: string | null;
  me?: { like_at?: string | null } | null;
}

export interface FitVideoCategory extends Localised<'name'> {
  id: Id;
  videos_count?: number;
  videos?: FitVideo[] | null;
}

export interface DoctorProfile extends Localised<'name'> {
  id?: Id;
  image_uri?: string | null;
  clinic?: Localised<'name'> | null;
  specialty?: unknown;
  works?: unknown;
}

/** The person at the central sign-in service. */
export interface QarProfile {
  /** Tells the record from a failure, which comes in its place. */
  success?: undefined;
  uuid?: string;
  logins?: QarLogin[] | null;
}

export type QarLogin = LoginMethod;

export interface ShopChannel extends Localised<'name'> {
  id: Id;
  image_uri?: string | null;
  link_uri?: string | null;
}

export interface Shop extends Localised<'name'>, Localised<'detail'> {
  id: Id;
  image_uri?: string | null;
  link_uri?: string | null;
  /** A shop with a single address has none. */
  channels?: ShopChannel[] | null;
}

/** How to reach a hospital. */
export interface HospitalContact extends Localised<'address'>, Localised<'open'> {
  /** An HTML fragment that shows a map. */
  map_url?: string | null;
  account?: HospitalAccount | null;
  contact_number?: string | null;
}
