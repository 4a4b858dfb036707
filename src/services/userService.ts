import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { identify } from './identity';
import { path } from './path';
import type { Id, Profile, User } from './types/core';
import type { SmartNavigationLists } from './types/home';
import type { Address, AddressBody, Place, Postcode } from './types/profile';
import type { KnownUser, LoginMethod } from './types/signIn';

export const userService = {
  /** Also tells analytics and crash reports whose device this is. */
  GET_USER: async () => {
    const result = await record(apiClient.get<User>('/user-api/users/me'));
    if (result.success && result.data?.uuid) await identify(result.data);
    return result;
  },
  GET_USER_UUID: (userUuid: Id) => record(apiClient.get<KnownUser>(path`/user-api/users/${userUuid}`)),
  CREATE_USER_PROFILE: (profile: Profile) => apiClient.put<Profile>('/user-api/users/me/profile', profile),
  UPDATE_USER_PROFILE: (fields: Profile) => apiClient.patch<Profile>('/user-api/users/me/profile', fields),
  DELETE_USER: (query?: { reason?: string }) => apiClient.delete(`/user-api/users/me${parseQueryString(query)}`),
  GET_NAVIGATIONS: (query?: { force?: boolean }) =>
    record(apiClient.get<SmartNavigationLists>(`/user-api/users/me/navigations${parseQueryString(query)}`)),

  GET_MY_LOGINS: () => list(apiClient.get<LoginMethod[]>('/user-api/users/me/logins')),
  PUT_MY_LOGINS: (provider: string, body: { ref_no?: string; password?: string } | { access_token?: string | null }) =>
    apiClient.put(path`/user-api/users/me/logins/${provider}`, body),
  DELETE_MY_LOGINS: (provider: string) => apiClient.delete(path`/user-api/users/me/logins/${provider}`),

  GET_MY_ADDRESS: () => list(apiClient.get<Address[]>('/user-api/users/me/addresses')),
  POST_MY_ADDRESS: (address: AddressBody) => apiClient.post<Address>('/user-api/users/me/addresses', address),
  UPDATE_MY_ADDRESS: (addressId: Id, address: AddressBody) =>
    apiClient.patch<Address>(path`/user-api/users/me/addresses/${addressId}`, address),
  DELETE_MY_ADDRESS: (addressId: Id) => apiClient.delete(path`/user-api/users/me/addresses/${addressId}`),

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
