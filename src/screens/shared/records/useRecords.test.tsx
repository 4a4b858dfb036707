import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalLoading, resetAllModal } from '@/store/modal';
import { useRecords } from './useRecords';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** A request whose answer comes when the test says so. */
const asked = () => {
  let answer: (reply: ApiResult<string>) => void = () => undefined;
  const load = () => new Promise<ApiResult<string>>((resolve) => (answer = resolve));
  return { load, answer: (reply: ApiResult<string>) => act(async () => answer(reply)) };
};

const open = (load?: () => Promise<ApiResult<string>>, options?: Parameters<typeof useRecords>[1]) =>
  renderHook((props: { load?: typeof load }) => useRecords(props.load, options), { wrapper, initialProps: { load } });

beforeEach(() => {
  store.dispatch(resetAllModal());
});

test('records of the last hospital are gone at once, and a late answer does not bring them back', async () => {
  const [first, slow, next] = [asked(), asked(), asked()];
  const { result, rerender } = open(first.load);
  await first.answer({ success: true, data: 'first' });
  expect(result.current).toMatchObject({ data: 'first', isLoading: false });

  rerender({ load: slow.load });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  rerender({ load: next.load });
  await next.answer({ success: true, data: 'next' });
  await slow.answer({ success: true, data: 'slow' });
  expect(result.current.data).toBe('next');

  rerender({ load: undefined });
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
  expect(modalLoading(store.getState())).toBe(false);
});

test.each([
  [{}, true, 'common.error.exception'],
  [{ noMessage: true }, true, ''],
  [{ silent: true }, false, ''],
])('a failure with %j; another attempt brings the records', async (options, isCovered, message) => {
  const request = asked();
  const { result } = open(request.load, options);
  expect(modalLoading(store.getState())).toBe(isCovered);
  await request.answer({ success: false });
  expect(result.current).toMatchObject({ hasFailed: true, isLoading: false });
  expect(modalError(store.getState()).title).toBe(message);
  expect(modalLoading(store.getState())).toBe(false);

  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ hasFailed: false, isLoading: true });
  await request.answer({ success: true, data: 'here' });
  expect(result.current.data).toBe('here');
});
