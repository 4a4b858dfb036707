import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isLiked, isSo } from './doOnce';
import { path } from './path';
import type { Id } from './types/core';
import type { Package, PackageCheckout, PackageCheckoutBody, PackageOrder } from './types/package';

const order = (patientId: Id, orderId: Id) => path`/user-api/patients/${patientId}/packages/checkorder/${orderId}`;

export const packageService = {
  GET_LIST_PACKAGES: (query?: QueryValues) =>
    list(apiClient.get<Package[]>(`/user-api/packages${parseQueryString(query)}`)),
  GET_PACKAGE_BY_ID: (packageId: Id) => record(apiClient.get<Package>(path`/user-api/packages/${packageId}`)),
  LIKE_PACKAGE_BY_ID: (packageId: Id, { like_at }: { like_at: string | null }) =>
    doOnce<unknown>({
      of: ['package', packageId, !!like_at],
      send: () => apiClient.patch(path`/user-api/packages/${packageId}`, { like_at }),
      look: isLiked(() => packageService.GET_PACKAGE_BY_ID(packageId), like_at),
    }),
  GET_LIST_PACKAGES_FOR_ME: (query?: QueryValues) =>
    list(apiClient.get<Package[]>(`/user-api/users/me/packages${parseQueryString(query)}`)),
  GET_HISTORY_PACKAGES: (query?: QueryValues) =>
    list(apiClient.get<PackageOrder[]>(`/user-api/users/me/packages/orders${parseQueryString(query)}`, query)),
  PATCH_CHECKOUT_PACKAGE: (patientId: Id, orderId: Id, body: PackageCheckoutBody) =>
    record(apiClient.patch<PackageCheckout>(order(patientId, orderId), body)),
  CHECKOUT_PACKAGE: (patientId: Id, body: PackageCheckoutBody) =>
    record(apiClient.post<PackageCheckout>(path`/user-api/patients/${patientId}/packages/checkout`, body)),
  PATCH_ORDER_BY_ID: (patientId: Id, orderId: Id, body?: unknown) => apiClient.patch(order(patientId, orderId), body),
  GET_ORDER_BY_ID: (patientId: Id, orderId: Id) => record(apiClient.get<PackageOrder>(order(patientId, orderId))),
  DELETE_CANCEL_ORDER_PACKAGE_BY_ID: (patientId: Id, orderId: Id) =>
    doOnce<unknown>({
      of: ['order', orderId, 'cancelled'],
      send: () => apiClient.delete(order(patientId, orderId)),
      look: isSo(
        () => packageService.GET_ORDER_BY_ID(patientId, orderId),
        ({ status }) => status?.key === 'payment_cancelled',
      ),
    }),
};
