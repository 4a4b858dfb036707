import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isSo } from './doOnce';
import { path } from './path';
import type { Id } from './types/core';
import { userService } from './userService';
import type { Invoice, Payment, PaymentBody, PaymentOption, ReceiptBody, ReceiptRequest } from './types/payment';

export const paymentService = {
  GET_PAYMENT_OPTIONS_LIST: (query?: { account_key?: string }) =>
    list(apiClient.get<PaymentOption[]>(`/user-api/payment_options${parseQueryString(query)}`)),
  GET_INVOICE_STATUS_LIST: () => list(apiClient.get<unknown[]>('/user-api/invoice_statuses')),
  GET_REQUEST_RECEIPT_TYPE_LIST: () => list(apiClient.get<unknown[]>('/user-api/request_receipt_types')),

  GET_PATIENTS_INVOICE_LIST: (patientId: Id, query?: QueryValues) =>
    list(apiClient.get<Invoice[]>(path`/user-api/patients/${patientId}/invoices` + parseQueryString(query))),
  GET_INVOICE_LIST: (query?: QueryValues) =>
    list(apiClient.get<Invoice[]>(`/user-api/invoices${parseQueryString(query)}`)),
  GET_INVOICE_BY_ID: (invoiceId: Id, params?: { member_id?: Id }) =>
    record(apiClient.get<Invoice>(path`/user-api/invoices/${invoiceId}`, params)),
  /** Once the medicine is there, nobody is called for it any more. */
  UPDATE_INVOICE_BY_ID: (invoiceId: Id, body: { is_receive_medicine: boolean }) =>
    doOnce<unknown>({
      of: ['invoice', invoiceId, body],
      send: () => apiClient.patch<Invoice>(path`/user-api/invoices/${invoiceId}`, body),
      look: isSo(
        () => userService.GET_NAVIGATIONS({ force: true }),
        ({ doctor_queues }) => !doctor_queues?.some(({ invoice_id }) => `${invoice_id}` === `${invoiceId}`),
      ),
    }),

  GET_MY_CURRENT_INVOICE_REQUEST: (invoiceId: Id) =>
    apiClient.get<ReceiptRequest>(path`/user-api/invoices/${invoiceId}/receipts/current`),
  CHECK_INVIOCE_READY_TO_PAY_BY_ID: (invoiceId: Id) => apiClient.get(path`/user-api/invoices/${invoiceId}/check`),
  CREATE_PAYMENT_BY_INVOICE_ID: (invoiceId: Id, body: PaymentBody) =>
    apiClient.post<Payment>(path`/user-api/invoices/${invoiceId}/payments`, body),
  GET_PAYMENT_STATUS_BY_ID: (paymentId: Id, params?: QueryValues) =>
    record(apiClient.get<Payment>(path`/user-api/payments/${paymentId}`, params)),
  /** Each invoice has one at a time. One that is on its way to the person is an earlier one. */
  REQUEST_RECEIPT_BY_INVOICE_ID: (invoiceId: Id, body: ReceiptBody) =>
    doOnce<unknown>({
      of: ['receipt', invoiceId, body],
      send: () => apiClient.post(path`/user-api/invoices/${invoiceId}/receipts`, body),
      look: isSo(
        () => paymentService.GET_MY_CURRENT_INVOICE_REQUEST(invoiceId),
        (one) => !!one?.allocate_at && !one.pickup_at && !one.success_at && !one.cancelled_at,
      ),
    }),
};
