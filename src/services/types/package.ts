import type { HospitalAccount, Id, Localised, Profile } from './core';

/** Prices come as numbers or as texts. */
type Price = number | string;

export interface PackageItem extends Localised<'title'>, Localised<'condition_note'> {
  id: Id;
  sale_price?: Price | null;
  regular_price?: Price | null;
  price?: Price | null;
}

export interface Package extends Localised<'title'>, Localised<'content'>, Localised<'remark'> {
  id: Id;
  real_price?: Price | null;
  cover_image_uri?: string | null;
  cover_image_large_uri?: string | null;
  cover_image_thumbnail_uri?: string | null;
  purchase_start_date?: string | null;
  purchase_end_date?: string | null;
  usage_start_date?: string | null;
  usage_end_date?: string | null;
  account?: HospitalAccount | null;
  me?: { like_at?: string | null } | null;
  package_items?: PackageItem[] | null;
}

export interface PackageCheckoutBody {
  payment_option_key?: string;
  packages: { item_id: Id; qty: number }[];
  is_repay?: true;
}

export interface PackageCheckout {
  id?: Id;
  redirect_url?: string | null;
}

export type PackageOrderStatus = 'payment_pending' | 'paid' | 'payment_cancelled' | 'payment_failed' | 'receipt_failed';

export interface OrderedItem extends PackageItem {
  use_end_at?: string | null;
  clinic?: ({ id: Id; is_active?: boolean } & Localised<'name'>) | null;
  package?: Partial<Package> | null;
}

export interface PackageOrder {
  id: Id;
  order_id?: string;
  status?: ({ key: PackageOrderStatus | (string & {}) } & Localised<'name'>) | null;
  paid_at?: string | null;
  created_at?: string | null;
  expired_at?: string | null;
  total_price?: Price | null;
  account?: HospitalAccount | null;
  patient?: { id: Id; hn?: string | null } | null;
  user?: { profile?: Profile | null } | null;
  details?: { qty?: number | null; item_info?: OrderedItem | null }[];
}

/** An option of a package, with what the person wants of it. */
export interface PackageOption extends PackageItem {
  qty?: number;
  check?: boolean;
}
