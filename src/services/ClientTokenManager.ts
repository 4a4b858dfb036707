import { record } from './answers';
import { authServiceClient } from './authServiceClient';
import { path } from './path';
import { qarService } from './qarService';
import { presentSession } from './session';
import { tokens } from './tokens';
import { withDevice } from './withDevice';
import type { ApiFailure, ApiResult } from './types/core';
import type { SignInTokens } from './types/signIn';

interface OtpRequest {
  provider?: 'mobile_no' | 'email';
  mobile_no?: string;
  email?: string;
  lang?: string;
}

interface LoginRequest {
  provider: string;
  ref_no?: string;
  password?: string;
  access_token?: string | null;
  service?: string;
}

/** The service's refusal goes along as the cause: without an answer nothing has been refused. */
const registerService = async (body: object, service = 'vitaro'): Promise<SignInTokens | Error> => {
  const result = await record(
    authServiceClient.post<SignInTokens>(path`/user-api/services/${service}/login`, { ...body }),
  );
  if (!result.success) return new Error('Qar login failed', { cause: result });
  return result.data.access_token ? result.data : new Error('Qar login failed');
};

const loginBody = ({ provider, ref_no, password, access_token }: LoginRequest): object => {
  const device: { fcm_token?: string; device_code?: string } = withDevice();
  if (provider !== 'apple' && provider !== 'google') return { provider, ref_no, password, ...device };
  // The service refuses a push token beside another company's identity.
  const { fcm_token: _left, ...rest } = device;
  return { provider, access_token, ...rest };
};

/**
 * A one-time code serves once. What it has brought is still good when the rest of the login has to be tried again with
 * the same code.
 */
let begun: { of: object; by: string; brought: SignInTokens } | undefined;

const register = async (request: LoginRequest): Promise<SignInTokens> => {
  const by = request.ref_no ? `${request.provider} ${request.ref_no} ${request.password}` : undefined;
  if (by && begun?.by === by && begun.of === presentSession()) return begun.brought;
  const registered = await registerService(loginBody(request), request.service);
  if (registered instanceof Error) throw registered;
  if (by) begun = { of: presentSession(), by, brought: registered };
  return registered;
};

interface Login {
  access_token: string;
  refresh_token: string;
  /** Opens a session at the health API. */
  auth_code: string;
}

const SUSPENDED = 'USER_INACTIVE';

const logIn = async (request: LoginRequest): Promise<ApiResult<Login>> => {
  try {
    const { access_token, refresh_token } = await register(request);
    if (!access_token) throw new Error('Failed to register service access_token');
    if (!refresh_token) throw new Error('Failed to register service refresh_token');
    await Promise.all([tokens.setQARToken(access_token), tokens.setRefreshToken(refresh_token)]);

    const authorisation = await qarService.POST_GENERATE_AUTH({ scope: 'profile' });
    const auth_code = authorisation && 'code' in authorisation ? authorisation.code : undefined;
    if (!auth_code) {
      const isSuspended = !!authorisation && 'error_code' in authorisation && authorisation.error_code === SUSPENDED;
      // Any other refusal would be taken for one of the code, which was right.
      throw new Error('Failed to generate auth service', isSuspended ? { cause: { data: authorisation } } : undefined);
    }
    return { success: true, data: { access_token, refresh_token, auth_code } };
  } catch (failure) {
    const { message, cause } = failure as Error;
    console.warn('Error in LOGIN:', message);
    return { success: false, ...(cause as ApiFailure | undefined) };
  }
};

/** The tokens of the central sign-in service, and the ways to get and to end them. */
export const ClientTokenManager = {
  ...tokens,

  OTP_BY_QAR: async ({ provider, mobile_no, email, lang }: OtpRequest) => {
    if (!provider) return 'provider is required';
    if (!lang) return 'language is required';
    return qarService.POST_OTP({ provider, ...(provider === 'email' ? { email } : { mobile_no }), lang });
  },

  REGISTER_SERVICE: registerService,

  LOGIN: async (request: LoginRequest) => {
    const reply = await logIn(request);
    return reply.success && reply;
  },

  /** As above, but a failure says what the service has answered. */
  LOGIN_BY_CODE: logIn,

  GENERATE_AUTH_SERVICE: qarService.POST_GENERATE_AUTH,

  /** Ends the session at the sign-in service alone. The app's own logout ends all of them. */
  LOGOUT: async (): Promise<boolean> => {
    try {
      const result = await qarService.POST_LOGOUT();
      if (result.success !== true) return false;
      void tokens.setQARToken('');
      tokens.setRefreshToken('').catch(() => console.warn('The refresh token could not be emptied.'));
      return true;
    } catch {
      return false;
    }
  },

  QAR_PROFILE: async () => {
    try {
      return await qarService.GET_PROFILE();
    } catch {
      return undefined;
    }
  },
};
