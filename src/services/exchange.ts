import { type AxiosError, type AxiosRequestConfig, create } from 'axios';
import { device } from '@/platform/device';
import { hearServerTime } from '@/utils/serverTime';
import { lacksId } from './path';
import type { ApiFailure, ErrorBody } from './types/core';

/** What every request of a client carries. */
export interface RequestSettings {
  baseURL: string | undefined;
  headers: Record<string, string>;
}

export type Answer = { body: unknown; failure?: undefined } | { failure: ApiFailure };

/** The timeout, as long as an iPhone waits by itself. Android and browsers would wait for ever, with the app under its loading modal. */
const NO_ANSWER_MS = 60_000;
/** Pictures may rightly take longer over a slow line. */
const NO_ANSWER_TO_FORM_MS = 300_000;

const REFUSES_TOKEN = 401;

/** The sign-in page of a public network answers too, and a server that breaks may send nothing at all. */
const isAnswer = (body: unknown): boolean => typeof body === 'object' && body !== null;

/** What a server does not have it may leave out or send as null. From here on both are absent. */
const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const given = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(given.map(([name, field]) => [name, withoutNulls(field)]));
};

/** A server may say no with status 200, and its code beside the data. From here on every refusal has one form. */
const inOneForm = (body: unknown): unknown => {
  const { success, data, error_code } = body as ApiFailure & ErrorBody;
  return success === false && error_code && !data?.error_code ? { ...(body as ErrorBody), data: body } : body;
};

/** No server could know whom or what is meant. */
const REFUSED: Answer = { failure: { success: false, status: 400, error: 'The request lacks an id.' } };

/** Phones keep answers by their address alone, which is the same for everybody who signs in. */
const http = create({ headers: { 'Cache-Control': 'no-cache, no-store' } });

export const jsonHeaders = (token: string | null): Record<string, string> => ({
  'Content-Type': 'application/json',
  Authorization: `Bearer ${token}`,
  ...device.requestHeaders,
});

/** One request and its answer. A failure keeps its message alone: the rest would carry the token along. */
export const exchange = async (request: AxiosRequestConfig): Promise<Answer> => {
  if (lacksId(request.url)) return REFUSED;
  try {
    const timeout = request.data instanceof FormData ? NO_ANSWER_TO_FORM_MS : NO_ANSWER_MS;
    const { data, headers } = await http.request({ timeout, ...request });
    if (!isAnswer(data)) throw new Error('Something else than the server has answered.');
    hearServerTime(headers.date, headers.age);
    return { body: inOneForm(withoutNulls(data)) };
  } catch (error) {
    const { response, message } = error as AxiosError<ErrorBody>;
    // A page of whatever stands before the server judges nothing. Only a spent token may be refused in a word.
    const isPage = !!response?.data && !isAnswer(response.data) && response.status !== REFUSES_TOKEN;
    const answer = isPage ? undefined : response;
    return {
      failure: {
        success: false,
        data: (withoutNulls(answer?.data) as ErrorBody) || undefined,
        status: answer?.status,
        error: message,
      },
    };
  }
};
