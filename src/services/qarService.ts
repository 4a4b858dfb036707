/*
 * Signs people in and out at the central sign-in service and reads their profile through
 * `authServiceClient`. Some calls pass through `record` and others return the client's answer as
 * it comes, so results differ in shape between operations. A login leaves its tokens in the
 * keychain entries from which `tokens` reads them later.
 */
import { Event } from '@/utils/Event';
import { parseQueryString } from '@/utils/query';
import { settings } from '@/utils/settings';
import { record } from './answers';
import { authServiceClient, requestNewTokens } from './authServiceClient';
import { createKeychainStorage, ENTRY } from './createKeychainStorage';
import { path } from './path';
import { withDevice } from './withDevice';
import type { ApiFailure, ApiResult } from './types/core';
import type { QarProfile } from './types/home';
import type { AuthorisationCode, OtpReference, SignInTokens } from './types/signIn';
import { withoutSecrets } from './withoutSecrets';

export const serviceKey = settings.service_key || 'vitaro';

/** The central sign-in service, one operation for each of its endpoints. */
export const qarService = {
  POST_GENERATE_AUTH: async (query: { scope: string }, body?: unknown, service: string = serviceKey) => {
    const result = await record(
      authServiceClient.post<AuthorisationCode>(
        path`/user-api/services/${service}/oauth/authorize` + parseQueryString(query),
        body,
      ),
    );
    // The caller gets `data` alone, without the success flag or the status.
    return result.data;
  },

  POST_OTP: (body: object) =>
    record(authServiceClient.post<OtpReference>(path`/user-api/services/${serviceKey}/otps`, body)),

  POST_LOGIN: async (body: object) => {
    const result: ApiResult & SignInTokens = await authServiceClient.post(
      path`/user-api/services/${serviceKey}/login`,
      withDevice(body),
    );
    // An answer without an access token goes back with nothing stored and no event sent.
    if (result.access_token) {
      Event.emit('SUBSCRIBE_MESSAGING', withoutSecrets(body));
      const storage = createKeychainStorage();
      await storage.setItem(ENTRY.SIGN_IN, result.access_token);
      // Written even when absent, so that an earlier sign-in's refresh token does not stay beside
      // the new access token.
      await storage.setItem(ENTRY.SIGN_IN_REFRESH, result.refresh_token ?? '');
    }
    return result;
  },

  POST_REFRESH: requestNewTokens,

  POST_LOGOUT: async (body?: object) => {
    try {
      // The `await` holds back the `finally` block until the request has settled; a plain return
      // would delete the token once the request was started.
      return await authServiceClient.post('/user-api/logout', withDevice(body));
    } finally {
      delete settings.api_token;
    }
  },

  PUT_LOGIN_PIN: (body: object) => authServiceClient.put('/user-api/me/logins/pin', body),
  POST_VERIFY_LOGIN: (body: object) => authServiceClient.post('/user-api/me/logins/pin', body),

  /** Asks no server: the picture ships with the app. */
  GET_BGHOME: () => ({
    data: { status: '200', data: [{ image: require('@/assets/images/mock/qarHome.png') as number }] },
  }),

  GET_PROFILE: async (params?: Record<string, string>): Promise<QarProfile | ApiFailure> => {
    const result = await record(authServiceClient.get<QarProfile>('/user-api/users/me', params));
    return result.success === true ? result.data : result;
  },
};
