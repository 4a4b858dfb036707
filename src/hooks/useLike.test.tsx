import { act } from '@testing-library/react-native';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalFav, modalGuest, resetAllModal } from '@/store/modal';
import { setGuest } from '@/store/user';
import { renderScreenHook } from '@/testing/screen';
import { useLike } from './useLike';

const send = jest.fn<Promise<ApiResult>, [{ like_at: string | null }]>();
const follow = jest.fn();

const press = async (like_at?: string, replies: ApiResult = { success: true, data: {} }) => {
  send.mockResolvedValue(replies);
  const { result } = renderScreenHook(useLike);
  await act(async () => result.current({ me: { like_at } }, () => 'now', send, follow));
  return modalFav(store.getState());
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(setGuest(false));
});

test.each([
  ['adds a mark', undefined, 'now', true],
  ['takes a mark back', '2025-01-01', null, false],
])('%s, and says so', async (_, before, sent, isFav) => {
  expect(await press(before)).toMatchObject({ isOpen: true, isFav });
  expect(send.mock.calls).toEqual([[{ like_at: sent }]]);
  expect(follow.mock.calls).toEqual([[sent]]);
});

test('a refused mark is never called a success', async () => {
  expect((await press(undefined, { success: false, status: 500 })).isOpen).toBe(false);
  expect(follow).not.toHaveBeenCalled();
  expect(modalError(store.getState()).isOpen).toBe(true);
});

test('a guest is invited to sign in', async () => {
  store.dispatch(setGuest(true));
  await press();
  expect(send).not.toHaveBeenCalled();
  expect(modalGuest(store.getState())).toBe(true);
});
