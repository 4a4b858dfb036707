import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isGone, isThere } from './doOnce';
import { identify } from './identity';
import { withoutLook } from './isRefusal';
import { withOwnPatients } from './ownPatients';
import { path } from './path';
import type { ApiResult, Id, Profile, User } from './types/core';
import type { SmartNavigationLists } from './types/home';
import type { Address, AddressBody, Place, Postcode } from './types/profile';
import type { KnownUser, LoginMethod } from './types/signIn';

/** Whether the record says what was sent. An absent value and an empty one are the same. */
const holds = (record: object | null | undefined, sent: object): boolean => {
  const known = { ...record } as Record<string, unknown>;
  return Object.entries(sent).every(([name, value]) => `${known[name] ?? ''}` === `${value ?? ''}`);
};

const changeProfile = (fields: Profile, send: () => Promise<ApiResult<Profile | undefined>>) => {
  // A new picture comes back as an address, by which nobody knows it.
  if (fields.profile_picture_base64) return withoutLook(send());
  return doOnce<Profile | undefined>({
    of: ['profile', fields],
    send,
    look: async () => {
      const known = await userService.GET_USER();
      if (!known.success) return known;
      const { profile } = known.data;
      return { success: true, data: profile && holds(profile, fields) ? profile : undefined };
    },
  });
};

/** One alone, or what a server has left of a list, may come as a record. */
const listed = <Item extends object>(items?: Item[] | Item | null): Item[] | undefined => {
  if (Array.isArray(items)) return items;
  if (typeof items !== 'object' || !items) return undefined;
  const all = 'id' in items ? [items] : Object.values(items);
  return all.filter((item): item is Item => typeof item === 'object');
};

/** A phone number may come back with the code of its country. */
const isContact = ({ provider_id }: LoginMethod, contact: string): boolean =>
  !contact || !!provider_id?.toLowerCase().endsWith(contact.toLowerCase().replace(/^0/, ''));

export const userService = {
  /** Also tells analytics and crash reports whose device this is. */
  GET_USER: async (): Promise<ApiResult<User>> => {
    const result = await record(apiClient.get<User>('/user-api/users/me'));
    if (!result.success) return result;
    const user = withOwnPatients({ ...result.data, patients: listed(result.data.patients) });
    if (user.uuid) await identify(user);
    return { ...result, data: user };
  },
  GET_USER_UUID: (userUuid: Id) => record(apiClient.get<KnownUser>(path`/user-api/users/${userUuid}`)),
  CREATE_USER_PROFILE: (profile: Profile) =>
    changeProfile(profile, () => apiClient.put<Profile>('/user-api/users/me/profile', profile)),
  UPDATE_USER_PROFILE: (fields: Profile) =>
    changeProfile(fields, () => apiClient.patch<Profile>('/user-api/users/me/profile', fields)),
  DELETE_USER: (query?: { reason?: string }) => apiClient.delete(`/user-api/users/me${parseQueryString(query)}`),
  GET_NAVIGATIONS: (query?: { force?: boolean }) =>
    record(apiClient.get<SmartNavigationLists>(`/user-api/users/me/navigations${parseQueryString(query)}`)),

  GET_MY_LOGINS: () => list(apiClient.get<LoginMethod[]>('/user-api/users/me/logins')),
  /** `contact` is the one that a one-time code proves. */
  PUT_MY_LOGINS: (
    provider: string,
    body: { ref_no?: string; password?: string } | { access_token?: string | null },
    contact = '',
  ) =>
    doOnce<unknown>({
      of: ['login', provider, contact],
      send: () => apiClient.put(path`/user-api/users/me/logins/${provider}`, body),
      look: isThere(userService.GET_MY_LOGINS, (login) => login.provider === provider && isContact(login, contact)),
    }),
  DELETE_MY_LOGINS: (provider: string) =>
    doOnce<unknown>({
      of: ['login', provider, 'deleted'],
      send: () => apiClient.delete(path`/user-api/users/me/logins/${provider}`),
      look: isGone(userService.GET_MY_LOGINS, (login) => login.provider === provider),
    }),

  GET_MY_ADDRESS: () => list(apiClient.get<Address[]>('/user-api/users/me/addresses')),
  POST_MY_ADDRESS: (address: AddressBody) => apiClient.post<Address>('/user-api/users/me/addresses', address),
  UPDATE_MY_ADDRESS: (addressId: Id, address: AddressBody) =>
    doOnce<Address | undefined>({
      of: ['address', addressId, address],
      send: () => apiClient.patch<Address>(path`/user-api/users/me/addresses/${addressId}`, address),
      look: isThere(userService.GET_MY_ADDRESS, (one) =>
        holds({ ...one, postcode_id: one.postcode?.id }, { ...address, id: addressId }),
      ),
    }),
  DELETE_MY_ADDRESS: (addressId: Id) =>
    doOnce<unknown>({
      of: ['address', addressId, 'deleted'],
      send: () => apiClient.delete(path`/user-api/users/me/addresses/${addressId}`),
      look: isGone(userService.GET_MY_ADDRESS, ({ id }) => `${id}` === `${addressId}`),
    }),

  GET_PROVINCES: (query?: QueryValues) => list(apiClient.get<Place[]>(`/user-api/provinces${parseQueryString(query)}`)),
  GET_AMPHOES: (provinceId: Id, query?: QueryValues) =>
    list(apiClient.get<Place[]>(path`/user-api/provinces/${provinceId}/amphoes` + parseQueryString(query))),
  GET_TAMBONS: (amphoeId: Id, query?: QueryValues) =>
    list(apiClient.get<Place[]>(path`/user-api/amphoes/${amphoeId}/tambons` + parseQueryString(query))),
  GET_POSTCODES: (tambonId: Id, query?: QueryValues) =>
    list(apiClient.get<Postcode[]>(path`/user-api/tambons/${tambonId}/postcodes` + parseQueryString(query))),

  /** The link carries a token: never log it. */
  GET_OMBRIX_LOGIN_URL: (patientId: Id, query?: { lang?: string }) =>
    record(apiClient.get<{ uri?: string }>(path`/user-api/patients/${patientId}/ombrix` + parseQueryString(query))),
};
