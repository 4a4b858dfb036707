import type { Localised } from './core';

export interface DozEdave {
  dozedave_member?: { point?: number | null } | null;
  access_uri?: string | null;
}

/** A card of the home screen that leads to what the person has to do next. */
export interface SmartNavigation {
  [field: string]: unknown;
}

export interface DoctorProfile extends Localised<'name'> {
  id?: number | string;
  image_uri?: string | null;
  clinic?: Localised<'name'> | null;
  specialty?: unknown;
  works?: unknown;
}

/** The person at the central sign-in service. */
export interface QarProfile {
  uuid?: string;
  logins?: QarLogin[];
  [field: string]: unknown;
}

export interface QarLogin {
  provider: string;
  [field: string]: unknown;
}
