import type { AxiosRequestConfig } from 'axios';
import { ombrixUrl } from '@/constants/environment';
import { Event } from '@/utils/Event';
import type { QueryValues } from '@/utils/query';
import { settings } from '@/utils/settings';
import { createKeychainStorage, ENTRY } from './createKeychainStorage';
import { exchange, jsonHeaders, type RequestSettings } from './exchange';
import { untilSignOut, whileSignedIn } from './session';
import { tokens } from './tokens';
import type { ApiFailure, ApiResult } from './types/core';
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
  url: string;
  params?: unknown;
  authService?: AuthService;
}

/** Asked before anybody is known, and true for everybody. */
const FOR_EVERYBODY = ['/user-api/config'];

/** A guest is nobody: the server could only refuse. */
const OF_A_PERSON = /^\/user-api\/users\/me\b/;
const NOBODY: ApiFailure = { success: false, data: undefined, status: 401, error: 'Nobody is signed in.' };

const asItComes = <Answer>(answer: Promise<Answer>): Promise<Answer> => answer;

const send = async <Data>(
  call: Call,
  headersFor: (token: string | null) => RequestSettings['headers'],
  request: AxiosRequestConfig,
): Promise<ApiResult<Data | undefined>> => {
  const key = call.authService?.authKey;
  const isForEverybody = FOR_EVERYBODY.includes(call.url);
  const valid = isForEverybody ? asItComes : whileSignedIn();
  const signal = isForEverybody ? undefined : untilSignOut(request.method);

  const { baseURL, token } = await valid(addressAndToken(key));
  if (!token && OF_A_PERSON.test(call.url)) return NOBODY;
  const config: RequestSettings = { baseURL, headers: headersFor(token) };
  const answer = await valid(exchange({ ...config, url: call.url, signal, ...request }));
  if (!answer.failure) return answer.body as ApiResult<Data | undefined>;

  // A refused token that has been replaced meanwhile says nothing of the new one.
  if (answer.failure.status && token === (await valid(addressAndToken(key))).token) {
    const payload = { config, ...call, params: withoutSecrets(call.params) };
    Event.emit('NEW_HTTP_ERROR', { error: answer.failure, payload });
  }
  return answer.failure;
};

const sendJson = <Data>(
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  url: string,
  params?: unknown,
  authService?: AuthService,
): Promise<ApiResult<Data | undefined>> =>
  send({ url, params, authService }, jsonHeaders, { method, [method === 'GET' ? 'params' : 'data']: params });

const formHeaders = (token: string | null) => ({
  'Content-Type': 'multipart/form-data',
  Authorization: `Bearer ${token}`,
});

const sendForm = <Data>(
  url: string,
  form: FormData,
  onUploadProgress?: UploadProgress,
  authService?: AuthService,
): Promise<ApiResult<Data | undefined>> =>
  send({ url, params: form, authService }, formHeaders, {
    method: 'POST',
    data: form,
    transformRequest: (unchanged) => unchanged,
    onUploadProgress: ({ loaded, total }) => {
      if (total) onUploadProgress?.(Math.round((loaded * 100) / total));
    },
  });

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
