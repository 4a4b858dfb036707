import { Event } from '@/utils/Event';
import type { QueryValues } from '@/utils/query';
import { settings } from '@/utils/settings';
import { type Answer, exchange, jsonHeaders, type RequestSettings } from './exchange';
import { isJudged } from './isRefusal';
import { renewal } from './renewal';
import { untilSignOut, whileSignedIn } from './session';
import { tokens } from './tokens';
import type { ApiResult } from './types/core';
import type { SignInTokens } from './types/signIn';
import { withoutSecrets } from './withoutSecrets';

interface Call {
  config: RequestSettings;
  url: string;
  params?: unknown;
}

const prepare = async (url: string, params?: unknown): Promise<Call> => ({
  config: { baseURL: settings.qar_url, headers: jsonHeaders(await tokens.getQARToken()) },
  url,
  params,
});

const resultOf = <Data>(answer: Answer, call: Call): ApiResult<Data | undefined> => {
  if (!answer.failure) return answer.body as ApiResult<Data | undefined>;
  if (answer.failure.status) {
    const payload = { ...call, params: withoutSecrets(call.params) };
    Event.emit('QAR_HTTP_ERROR', { error: answer.failure, payload });
  }
  return answer.failure;
};

const sendOnce = async <Data>(method: string, url: string, params?: unknown): Promise<ApiResult<Data | undefined>> => {
  const valid = whileSignedIn();
  const signal = untilSignOut(method);
  const call = await valid(prepare(url, params));
  const request = { ...call.config, url, method, signal, [method === 'GET' ? 'params' : 'data']: params };
  return resultOf(await valid(exchange(request)), call);
};

/** Stands outside the renewal that it serves: its own 401 ends the renewal. */
export const requestNewTokens = (body: { refresh_token: string | null }) =>
  sendOnce<SignInTokens>('POST', '/user-api/refresh', body);

const renewTokens = async (): Promise<string | undefined> => {
  const valid = whileSignedIn();
  const refresh_token = await valid(tokens.getRefreshToken());
  const result = await valid(requestNewTokens({ refresh_token }));
  // No try could succeed any more: the person signs in anew.
  if (isJudged(result)) Event.emit('SIGN_IN_ENDED');
  const renewed = result.success ? result.data : undefined;
  if (!renewed?.access_token) return undefined;
  await tokens.setQARToken(renewed.access_token);
  if (renewed.refresh_token) await tokens.setRefreshToken(renewed.refresh_token);
  return renewed.access_token;
};

const newToken = renewal(renewTokens);

const post = async <Data>(url: string, params?: unknown): Promise<ApiResult<Data | undefined>> => {
  const valid = whileSignedIn();
  const call = await valid(prepare(url, params));
  const request = { url, method: 'POST', data: params };
  const answer = await valid(exchange({ ...call.config, ...request }));
  if (answer.failure?.status !== 401) return resultOf(answer, call);

  let token: string | undefined;
  try {
    token = await valid(newToken());
  } catch (failure) {
    return { success: false, data: undefined, status: undefined, error: (failure as Error).message };
  }
  if (!token) return resultOf(answer, call);
  call.config = { ...call.config, headers: jsonHeaders(token) };
  return resultOf(await valid(exchange({ ...call.config, ...request })), call);
};

/** The central sign-in service. A refused POST renews the access token once and is sent again. */
export const authServiceClient = {
  get: <Data>(url: string, params?: QueryValues) => sendOnce<Data>('GET', url, params),
  post,
  put: <Data>(url: string, params?: unknown) => sendOnce<Data>('PUT', url, params),
  patch: <Data>(url: string, params?: unknown) => sendOnce<Data>('PATCH', url, params),
  delete: <Data>(url: string, params?: unknown) => sendOnce<Data>('DELETE', url, params),
};
