import type { Id } from '@/services/types/core';
import type { Member } from '@/services/types/family';
import type { Invoice, PaymentMethod } from '@/services/types/payment';

/** What each screen takes on the way from a bill to its payment and its receipt. */
export interface PaymentParams {
  PaymentHistory:
    | {
        /** Lists the bills of `detailsMember`, not the person's own. */
        isMemberPayment?: boolean;
        detailsMember?: Member;
        /** A payment has just ended: what the list shows may no longer hold. */
        payEnd?: boolean;
      }
    | undefined;
  PaymentDetails: {
    invoice_id?: Id;
    member_id?: Id;
    isHistory?: boolean;
    /** After a payment or a receipt request, into which no way leads back. */
    isSummary?: boolean;
  };
  MoreDetails: { invoiceDetails?: Invoice } | undefined;
  PaymentMoreDetails: { isEtax?: boolean } | undefined;
  PaymentCheckOut: undefined;
  PaymentResults: {
    /** "true", "false", or empty when nobody knows yet. */
    is_success?: string;
    is_payment?: boolean;
    /** The outcome of a receipt request. */
    is_pickUp?: boolean;
    is_expired?: boolean;
    /** The back end itself says so. A link or a web page can claim anything. */
    isConfirmed?: boolean;
    error_code?: string;
    is_dozedave?: boolean | string;
    payment_method?: PaymentMethod;
  };
  PaymentEmail: undefined;
  PaymentRequestByAddress: undefined;
  PaymentAddress: undefined;
}
