import type { PaymentMethodKey } from '@/constants/paymentMethods';
import type { HospitalAccount, Id, Localised, Profile } from './core';

/** A number, or a text that may hold thousands separators. */
export type Amount = number | string;

export type PaymentMethod = PaymentMethodKey | (string & {});

export interface InvoiceChargeItem {
  name?: string | null;
  qty?: Amount | null;
  charge_amt?: Amount | null;
  discount_amt?: Amount | null;
  net_amt?: Amount | null;
}

export interface InvoiceChargeGroup extends InvoiceChargeItem, Localised<'name'> {
  /** The amounts stand with the items, not with the group. */
  is_show_description?: boolean | null;
  description?: InvoiceChargeItem[] | null;
}

export interface Invoice {
  id: Id;
  created_at?: string | null;
  account?: HospitalAccount | null;
  account_key?: string;
  payment_status?:
    | ({
        key:
          | 'payment_pending'
          | 'paid'
          | 'paid_counter'
          | 'payment_cancelled'
          | 'payment_failed'
          | 'receipt_failed'
          | 'reciept_failed'
          | (string & {});
      } & Localised<'name'>)
    | null;
  payment?: {
    payment_option_key?: PaymentMethod | null;
    paid_at?: string | null;
    source?: { card_masking?: string | null } | null;
    user?: { profile?: Profile | null } | null;
  } | null;
  receipt_no?: string | null;
  patient_info?: {
    id?: Id;
    hn?: string | null;
    firstname?: string | null;
    lastname?: string | null;
    firstname_en?: string | null;
    lastname_en?: string | null;
  } | null;
  visit_date?: string | null;
  type?: 'opd' | 'ipd' | (string & {});
  vn_an?: string | null;
  detail?: {
    doctor?: Localised<'name'> | null;
    detail_desc_list?: InvoiceChargeGroup[] | null;
    total_from_amt?: Amount | null;
    total_discount_amt?: Amount | null;
    total_net_amt?: Amount | null;
  } | null;
  total_from_amt?: Amount | null;
  total_discount_amt?: Amount | null;
  total_net_amt?: Amount | null;
  is_medicine?: boolean;
  remark_medicine?: { th?: string | null; en?: string | null } | null;
  /** The invoice can be paid online for so long after it was made. */
  payment_countdown_minute?: number | null;
  is_can_pay?: boolean;
  has_printed?: boolean;
}

export interface PaymentOption extends Localised<'name'> {
  key: PaymentMethod;
  /** Where the bank's card page lies, and the key that it expects. */
  endpoint?: string | null;
  pkey?: string | null;
}

/** The bank's card page may add fields of its own. */
export interface PaymentBody {
  payment_option_key: PaymentMethod;
  is_collect_dozedave?: boolean;
  lang?: string;
  address_append?: string;
  member_id?: Id;
  card_token?: string;
  save_card?: boolean;
  amount?: Amount;
  currency?: 'THB';
  description?: string;
  source_type?: 'card';
  card?: { name: string; number: string; expmonth: string; expyear: string; cvv: string };
  [field: string]: unknown;
}

export interface Payment {
  id: Id;
  redirect_url?: string | null;
  qr_image_base64?: string | null;
  amount?: Amount | null;
  expired_at?: string | null;
  paid_at?: string | null;
  is_active?: boolean;
  invoice?: { status?: { key?: string } | null } | null;
  /** Either one means that the payment failed, even in a reply that reports success. */
  error_code?: string | null;
  error_message?: string | null;
}

export interface ReceiptBody {
  type: 'etax' | 'self' | 'post';
  email?: string;
  lang?: string;
  address_id?: Id;
  member_id?: Id;
}

/** Each time is set once the request has come so far. */
export interface ReceiptRequest {
  allocate_at?: string | null;
  pickup_at?: string | null;
  success_at?: string | null;
  cancelled_at?: string | null;
}
