import type { HospitalAccount, Id, Localised } from './core';

export interface Place extends Localised<'name'> {
  id: Id;
}

export interface Postcode {
  id: Id;
  name?: string | null;
  tambon?: (Partial<Place> & { amphoe?: (Partial<Place> & { province?: Partial<Place> | null }) | null }) | null;
}

export interface Address {
  id: Id;
  firstname?: string | null;
  lastname?: string | null;
  address?: string | null;
  postcode?: Postcode | null;
  mobile_no?: string | null;
  is_default?: boolean;
  is_delivery_address?: boolean;
}

/** Without `postcode_id` the server keeps the place as it is. */
export interface AddressBody {
  firstname?: string;
  lastname?: string;
  address?: string;
  postcode_id?: Id;
  mobile_no?: string;
  is_default?: boolean;
  is_delivery_address?: boolean;
}

export interface MemberCard {
  account?: HospitalAccount | null;
  patient?: { hn?: string | null } | null;
  start_date?: string | null;
  expire_date?: string | null;
}
