import type { AxiosRequestConfig } from 'axios';
import { ombrixUrl } from '@/constants/environment';
import { Event } from '@/utils/Event';
import type { QueryValues } from '@/utils/query';
import { settings } from '@/utils/settings';
import { createKeychainStorage, ENTRY } from './createKeychainStorage';
import { exchange, jsonHeaders, type RequestSettings } from './exchange';
import { tokens } from './tokens';
import type { ApiResult } from './types/core';
import { withoutSecrets } from './withoutSecrets';

/** Chooses the back end. Any key but "qar" and "ombrix" means the health API. */
export interface AuthService {
  authKey?: string;
  authToken?: string;
}

export type UploadProgress = (percent: number) => void;

const storage = createKeychainStorage();

const addressAndToken = async (key?: string): Promise<{ baseURL: string | undefined; token: string | null }> => {
  const [session, signIn, teleconsultation] = await Promise.all([
    storage.getItem(ENTRY.SESSION),
    tokens.getQARToken(),
    tokens.getQAR_Ombrix_Token(),
  ]);
  if (key === 'qar') return { baseURL: settings.qar_url, token: signIn };
  if (key === 'ombrix') return { baseURL: ombrixUrl(), token: teleconsultation };
  return { baseURL: settings.api_url, token: session || null };
};

interface Call {
  config: RequestSettings;
  url: string;
  params?: unknown;
  authService?: AuthService;
}

const send = async <Data>(call: Call, request: AxiosRequestConfig): Promise<ApiResult<Data>> => {
  const answer = await exchange({ ...call.config, url: call.url, ...request });
  if (!answer.failure) return answer.body as ApiResult<Data>;
  if (answer.failure.status) {
    const payload = { ...call, params: withoutSecrets(call.params) };
    Event.emit('NEW_HTTP_ERROR', { error: answer.failure, payload });
  }
  return answer.failure;
};

const sendJson = async <Data>(
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  url: string,
  params?: unknown,
  authService?: AuthService,
): Promise<ApiResult<Data>> => {
  const { baseURL, token } = await addressAndToken(authService?.authKey);
  const config = { baseURL, headers: jsonHeaders(token) };
  return send({ config, url, params, authService }, { method, [method === 'GET' ? 'params' : 'data']: params });
};

const sendForm = async <Data>(
  url: string,
  form: FormData,
  onUploadProgress?: UploadProgress,
  authService?: AuthService,
): Promise<ApiResult<Data>> => {
  const { baseURL, token } = await addressAndToken(authService?.authKey);
  const config = { baseURL, headers: { 'Content-Type': 'multipart/form-data', Authorization: `Bearer ${token}` } };
  return send(
    { config, url, params: form, authService },
    {
      method: 'POST',
      data: form,
      transformRequest: (unchanged) => unchanged,
      onUploadProgress: ({ loaded, total }) => {
        if (total) onUploadProgress?.(Math.round((loaded * 100) / total));
      },
    },
  );
};

/** All take the same arguments; only a form reports its progress. */
export const apiClient = {
  get: <Data>(url: string, params?: QueryValues) => sendJson<Data>('GET', url, params),
  post: <Data>(url: string, params?: unknown) => sendJson<Data>('POST', url, params),
  put: <Data>(url: string, params?: unknown) => sendJson<Data>('PUT', url, params),
  patch: <Data>(url: string, params?: unknown) => sendJson<Data>('PATCH', url, params),
  delete: <Data>(url: string, params?: unknown) => sendJson<Data>('DELETE', url, params),
  post_formdata: <Data>(url: string, form: FormData, onUploadProgress?: UploadProgress) =>
    sendForm<Data>(url, form, onUploadProgress),

  getQar: <Data>(url: string, params?: QueryValues, _progress?: UploadProgress, authService?: AuthService) =>
    sendJson<Data>('GET', url, params, authService),
  postQar: <Data>(url: string, params?: unknown, _progress?: UploadProgress, authService?: AuthService) =>
    sendJson<Data>('POST', url, params, authService),
  putQar: <Data>(url: string, params?: unknown, _progress?: UploadProgress, authService?: AuthService) =>
    sendJson<Data>('PUT', url, params, authService),
  patchQar: <Data>(url: string, params?: unknown, _progress?: UploadProgress, authService?: AuthService) =>
    sendJson<Data>('PATCH', url, params, authService),
  deleteQar: <Data>(url: string, params?: unknown, _progress?: UploadProgress, authService?: AuthService) =>
    sendJson<Data>('DELETE', url, params, authService),
  post_formdataQar: <Data>(url: string, form: FormData, onUploadProgress?: UploadProgress, authService?: AuthService) =>
    sendForm<Data>(url, form, onUploadProgress, authService),
};
