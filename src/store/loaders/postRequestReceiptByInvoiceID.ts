import { paymentService } from '@/services/paymentService';
import type { ApiFailure, Id } from '@/services/types/core';
import type { ReceiptBody } from '@/services/types/payment';
import type { Loader } from '../types';

type Answer = { success: true } | (ApiFailure & { message?: string });

/** Asks the hospital for a receipt. `message` is the server's code for the refusal. */
export const postRequestReceiptByInvoiceID =
  ({ invioceID, params }: { invioceID: Id; params: ReceiptBody }): Loader<Answer> =>
  async () => {
    try {
      const reply = await paymentService.REQUEST_RECEIPT_BY_INVOICE_ID(invioceID, params);
      return reply?.success === true ? reply : { ...reply, message: reply.data?.error_code };
    } catch {
      return { success: false };
    }
  };
