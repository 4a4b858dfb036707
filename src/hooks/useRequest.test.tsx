import { act } from '@testing-library/react-native';
import { forgetSession } from '@/services/session';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalLoading, resetAllModal } from '@/store/modal';
import { renderScreenHook } from '@/testing/screen';
import { type RequestOptions, useRequest } from './useRequest';

const request = () => renderScreenHook(useRequest).result.current;

beforeEach(() => void store.dispatch(resetAllModal()));

test('a second press while the first runs sends nothing, one afterwards does', async () => {
  const send = request();
  let answer = (_: ApiResult<string>) => {};
  const call = jest.fn(() => new Promise<ApiResult<string>>((resolve) => (answer = resolve)));

  const first = send(call);
  expect(modalLoading(store.getState())).toBe(true);
  expect(await send(call)).toBeUndefined();
  expect(modalLoading(store.getState())).toBe(true);

  answer({ success: true, data: 'booked' });
  expect(await first).toEqual({ success: true, data: 'booked' });
  expect(modalLoading(store.getState())).toBe(false);

  void send(call);
  expect(call).toHaveBeenCalledTimes(2);
  await act(async () => answer({ success: true, data: '' }));
});

const refused = async (): Promise<ApiResult> => ({ success: false, data: { error_code: 'TAKEN' } });
const broken = async (): Promise<ApiResult> => {
  throw new Error('no network');
};

test.each<[string, () => Promise<ApiResult>, RequestOptions, string]>([
  ['a refusal', refused, {}, 'common.error.exception'],
  ['a refusal with a text of its own', refused, { errors: { TAKEN: 'taken' } }, 'taken'],
  ['another refusal', refused, { errors: { OTHER: 'other' }, title: 'failed' }, 'failed'],
  ['an exception', broken, {}, 'common.error.exception'],
])('%s is told once the loading modal has gone', async (_, call, options, title) => {
  expect(await request()(call, options)).toMatchObject({ success: false });
  expect(modalLoading(store.getState())).toBe(false);
  expect(modalError(store.getState())).toMatchObject({ isOpen: true, title, description: 'common.error.tryAgain' });
});

test.each<[string, ApiResult, string, object | undefined]>([
  ['nobody knows what became of it', { success: false, isUnknown: true }, 'unsure', undefined],
  ['nothing is done', { success: false }, 'common.error.exception', { success: false }],
  ['it is refused', { success: false, status: 400 }, 'failed', { success: false }],
])('of a change it is told that %s', async (_, reply, title, result) => {
  const options = { title: 'failed', unsure: 'unsure' };
  const answer = await request()(async () => reply, options);
  expect(modalError(store.getState()).title).toBe(title);
  if (result) expect(answer).toMatchObject(result);
  else expect(answer).toBeUndefined();
});

test('a screen may tell the failure itself', async () => {
  expect(await request()(refused, { silent: true })).toMatchObject({ success: false });
  expect(modalError(store.getState()).isOpen).toBe(false);
});

test('what a sign-out has cut off does not keep the next person waiting', async () => {
  const send = request();
  void send(() => new Promise<ApiResult>(() => undefined));
  await act(async () => void (await forgetSession()));
  expect(await send(async () => ({ success: true, data: 'hers' }))).toEqual({ success: true, data: 'hers' });
});
