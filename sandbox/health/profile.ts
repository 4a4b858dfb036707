import type { Address, Place, Postcode } from '@/services/types/profile';
import { ok, paged, Refusal, type Routes } from '../routes';

const missing = () => {
  throw new Refusal(404, 'NOT_FOUND');
};

export const profile: Routes = {
  'GET /user-api/users/me/addresses': () => ok<Address[]>([]),
  'POST /user-api/users/me/addresses': missing,
  'PATCH /user-api/users/me/addresses/{addressId}': missing,
  'DELETE /user-api/users/me/addresses/{addressId}': missing,
  'GET /user-api/provinces': ({ query }) => paged<Place>([], query),
  'GET /user-api/provinces/{provinceId}/amphoes': ({ query }) => paged<Place>([], query),
  'GET /user-api/amphoes/{amphoeId}/tambons': ({ query }) => paged<Place>([], query),
  'GET /user-api/tambons/{tambonId}/postcodes': ({ query }) => paged<Postcode>([], query),

  'GET /user-api/users/me/membercard': () => {
    throw new Refusal(404, 'MEMBERCARD_NOT_FOUND');
  },
};
