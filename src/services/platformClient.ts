import type { QueryValues } from '@/utils/query';
import { apiClient, type UploadProgress } from './apiClient';
import { path } from './path';
import { qarService } from './qarService';
import { renewal } from './renewal';
import { tokens } from './tokens';
import type { ApiResult } from './types/core';

const PLATFORM = { authKey: 'ombrix' };
/** The hospitals of the platform. */
export const GROUP = 'sbg';

export interface PlatformLogin {
  provider: 'QAR_SSO';
  /** Of the central sign-in service. */
  code?: string;
}

export const logIn = (accountGroupKey: string, body: PlatformLogin) =>
  apiClient.postQar(path`/patient-api/account_groups/${accountGroupKey}/login`, body, undefined, PLATFORM);

/** Brings the token that every other request of the platform carries. */
export const enterPlatform = async (code?: string): Promise<boolean> => {
  const login = await logIn(GROUP, { provider: 'QAR_SSO', code });
  if (!login.success || !login.token) return false;
  await tokens.setQAR_Ombrix_Token(login.token);
  return true;
};

const newToken = renewal(async () => {
  const answer = await qarService.POST_GENERATE_AUTH({ scope: 'profile' }, undefined, 'ombrix');
  return !!answer && 'code' in answer && !!answer.code && enterPlatform(answer.code);
});

/** Who has waited long for a doctor may come with a token that has run out. */
const renewing = async <Data>(request: () => Promise<ApiResult<Data>>): Promise<ApiResult<Data>> => {
  const reply = await request();
  if (reply.success || reply.status !== 401) return reply;
  return (await newToken().catch(() => false)) ? request() : reply;
};

/** The teleconsultation platform. A refused request renews the token once and is sent again. */
export const platformClient = {
  get: <Data>(url: string, params?: QueryValues) =>
    renewing(() => apiClient.getQar<Data>(url, params, undefined, PLATFORM)),
  post: <Data>(url: string, body: unknown) => renewing(() => apiClient.postQar<Data>(url, body, undefined, PLATFORM)),
  postForm: <Data>(url: string, form: FormData, onUploadProgress?: UploadProgress) =>
    renewing(() => apiClient.post_formdataQar<Data>(url, form, onUploadProgress, PLATFORM)),
};
