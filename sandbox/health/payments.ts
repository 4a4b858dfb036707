/*
 * Answers the same routes as packages.ts for a world without a shop: likes still work, the lists
 * are empty, and checkout and order calls are refused with 404.
 */
import type { PackageOrder } from '@/services/types/package';
import { ok, Refusal, type Routes } from '../routes';
import { mark } from './content';

/**
 * Throws instead of returning, so it fits any route whatever its reply type.
 */
const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const payments: Routes = {
  'PATCH /user-api/packages/{packageId}': ({ world, person, params, body }) =>
    ok({ me: { like_at: mark(world, person, 'package', params.packageId, body.like_at) } }),
  'GET /user-api/users/me/packages': () => ok([]),
  'GET /user-api/users/me/packages/orders': () => ok<PackageOrder[]>([]),
  'POST /user-api/patients/{patientId}/packages/checkout': missing,
  'GET /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
  'PATCH /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
  'DELETE /user-api/patients/{patientId}/packages/checkorder/{orderId}': missing,
};
