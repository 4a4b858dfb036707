import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { createKeychainStorage, ENTRY } from './createKeychainStorage';
import { withoutLook } from './isRefusal';
import { withDevice } from './withDevice';
import type { ApiResult } from './types/core';
import type {
  LoginBody,
  LoginMethod,
  MergeableLogin,
  OtpBody,
  OtpReference,
  PinBody,
  PublicKeyBody,
  SignatureBody,
} from './types/signIn';
import { withoutSecrets } from './withoutSecrets';

/** The session at the health API. */
export const LoginService = {
  POST_OTP: (body: OtpBody) => record(apiClient.post<OtpReference>('/user-api/otps', body)),

  POST_LOGIN: async (body: LoginBody): Promise<ApiResult> => {
    const result = await apiClient.post('/user-api/login', withDevice(body));
    if (!result.success) return result;
    const { token } = result;
    // Nobody is signed in without one, and whatever session there was is still the better one.
    if (!token) return { success: false, error: 'The login has brought no token.' };
    // The message listeners stand before anything takes the user for signed in.
    Event.emit('SUBSCRIBE_MESSAGING', withoutSecrets(body));
    await createKeychainStorage().setItem(ENTRY.SESSION, token);
    settings.api_token = token;
    return result;
  },

  POST_LOGOUT: async (body?: object) => {
    try {
      return await apiClient.post('/user-api/logout', withDevice(body));
    } finally {
      Event.emit('UNSUBSCRIBE_MESSAGING', body);
      delete settings.api_token;
    }
  },

  /** Ends the user's sessions on other devices. */
  POST_LOGOUT_OTHER_TOKEN: (body?: object) =>
    withoutLook(apiClient.post('/user-api/logoutOtherToken', withDevice(body))),

  PUT_LOGIN_PIN: (body: PinBody) => apiClient.put('/user-api/users/me/logins/pin', body),
  POST_VERIFY_LOGIN: (body: { password: string }) => apiClient.post('/user-api/users/me/logins/pin', body),

  POST_VERIFY_RSA_LOGIN: (body: SignatureBody) => apiClient.post('/user-api/users/me/logins/rsa', body),
  PUT_LOGIN_RSA: (body: PublicKeyBody) => apiClient.put('/user-api/users/me/logins/rsa', body),

  GET_MERGE: (_ignored?: unknown) => list(apiClient.get<MergeableLogin[]>('/user-api/users/me/merge_logins')),
  POST_MERGE: (logins: LoginMethod[]) => apiClient.post('/user-api/users/me/merge_logins', logins),
};
