import { type AxiosError, type AxiosRequestConfig, create } from 'axios';
import { device } from '@/platform/device';
import { hearServerTime } from '@/utils/serverTime';
import type { ApiFailure, ErrorBody } from './types/core';

/** What every request of a client carries. */
export interface RequestSettings {
  baseURL: string | undefined;
  headers: Record<string, string>;
}

export type Answer = { body: unknown; failure?: undefined } | { failure: ApiFailure };

/** As long as an iPhone waits by itself. Android and browsers would wait for ever, with the app under its loading modal. */
const NO_ANSWER_MS = 60_000;

const http = create();

export const jsonHeaders = (token: string | null): Record<string, string> => ({
  'Content-Type': 'application/json',
  Authorization: `Bearer ${token}`,
  ...device.requestHeaders,
});

/** One request and its answer. A failure keeps its message alone: the rest would carry the token along. */
export const exchange = async (request: AxiosRequestConfig): Promise<Answer> => {
  try {
    // A form with pictures may rightly take longer over a slow line.
    const timeout = request.data instanceof FormData ? 0 : NO_ANSWER_MS;
    const { data, headers } = await http.request({ timeout, ...request });
    hearServerTime(headers.date, headers.age);
    return { body: data };
  } catch (error) {
    const { response, message } = error as AxiosError<ErrorBody>;
    return {
      failure: { success: false, data: response?.data || undefined, status: response?.status, error: message },
    };
  }
};
