import type { HospitalAccount, Id, Localised } from './core';

export interface PlatformClinic {
  id: Id;
  name?: string | null;
  name_en?: string | null;
  icon_uri?: string | null;
  image_uri?: string | null;
  is_online?: boolean;
  account?: { id: Id; name?: string | null } | null;
}

export interface PlatformDoctor {
  id: Id;
  name?: string | null;
  name_en?: string | null;
  title?: string | null;
  profile_picture_url?: string | null;
  account?: Partial<HospitalAccount> | null;
  clinic?: PlatformClinic | null;
  me?: { like_at?: string | null } | null;
}

export interface PlatformHospital extends Localised<'sitename'> {
  id: Id;
  account_group_id?: Id;
  image_uri?: string | null;
  name?: string | null;
  group?: unknown;
}

export interface PlatformHospitals {
  account_groups?: { id: Id; image_uri?: string | null }[];
  accounts?: PlatformHospital[] | null;
}

export interface SiteConfig {
  endpoints?: { mqtt_uri?: string; patient_uri?: string };
  features?: { can_upload_video?: boolean };
}

export interface ClinicSession {
  mqtt?: { client_id?: string; username?: string };
}

/** The patient's place at a clinic, with what it takes to be seen there. */
export type VisitSession = Omit<ClinicSession, 'mqtt'> & {
  clinic?: { id: Id; [field: string]: unknown };
  device_id?: string;
  mqtt?: ClinicSession['mqtt'] & { url?: string };
};

export interface NewVisitBody {
  client_id?: string;
  type: 'vdo';
  patient_symptom?: string;
  symptom_id?: Id;
  photos?: unknown[] | null;
  specific_provider_id?: Id;
  source_application: 'vitaro';
}

export interface Visit {
  id: Id;
  fname?: string | null;
  lname?: string | null;
  clinic_id?: Id;
  state?: { key?: string } | null;
}

/** A visit with the session that was opened for it. */
export interface VisitPlace {
  currentSession: VisitSession;
  currentVisit: Visit;
  /** In milliseconds, by the phone's clock. */
  openedAt?: number;
}

/** The meeting server and the name of the room there. */
export interface Room {
  orvo_uri: string;
  room_id: string;
}

export interface VisitRoom {
  vdo_setting?: Partial<Room> | null;
}

export interface PlatformSymptom extends Localised<'name'> {
  id: Id;
  associates?: PlatformSymptom[] | null;
}

export interface UploadedPhoto {
  [field: string]: unknown;
}
