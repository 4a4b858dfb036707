import type { PackageOrder } from '@/services/types/package';
import type { Invoice, PaymentOption } from '@/services/types/payment';
import { ok, paged, Refusal, type Routes } from '../routes';
import { mark } from './content';
import { medicineReceived } from './navigations';

const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const payments: Routes = {
  'GET /user-api/payment_options': () => ok<PaymentOption[]>([]),
  'GET /user-api/invoice_statuses': () => ok([]),
  'GET /user-api/request_receipt_types': () => ok([]),
  'GET /user-api/invoices': ({ query }) => paged<Invoice>([], query),
  'GET /user-api/patients/{patientId}/invoices': ({ query }) => paged<Invoice>([], query),
  'GET /user-api/invoices/{invoiceId}': missing,
  'PATCH /user-api/invoices/{invoiceId}': ({ world, person, params, body }) => {
    if (body.is_receive_medicine) medicineReceived(world, person, params.invoiceId);
    return ok<Invoice>({ id: params.invoiceId });
  },
  'GET /user-api/invoices/{invoiceId}/check': missing,
  'GET /user-api/invoices/{invoiceId}/receipts/current': missing,
  'POST /user-api/invoices/{invoiceId}/receipts': missing,
  'POST /user-api/invoices/{invoiceId}/payments': missing,
  'GET /user-api/payments/{paymentId}': missing,

  'PATCH /user-api/packages/{packageId}': ({ world, person, params, body }) =>
    ok({ me: { like_at: mark(world, person, 'package', params.packageId, body.like_at) } }),
  'GET /user-api/users/me/packages': () => ok([]),
  'GET /user-api/users/me/packages/orders': () => ok<PackageOrder[]>([]),
  'POST /user-api/patients/{patientId}/packages/checkout': missing,
  'GET /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
  'PATCH /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
  'DELETE /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
};
