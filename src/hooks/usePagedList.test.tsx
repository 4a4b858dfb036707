import { act } from '@testing-library/react-native';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { resetAllModal } from '@/store/modal';
import { renderScreenHook } from '@/testing/screen';
import { usePagedList } from './usePagedList';

interface Item {
  id: number;
}

/** Each question waits until the test answers it. */
const setUp = () => {
  const questions: { query: object; answer: (reply: ApiResult<Item[]>) => Promise<void> }[] = [];
  const load = (query: object) =>
    new Promise<ApiResult<Item[]>>((resolve) => {
      questions.push({ query, answer: (reply) => act(async () => resolve(reply)) });
    });
  const { result, rerender } = renderScreenHook(
    ({ keyword }: { keyword: string }) =>
      usePagedList(load, [{ per_page: 12, ...(keyword && { keyword }) }], { keeps: true }),
    {},
    { keyword: '' },
  );
  return { questions, result, search: (keyword: string) => rerender({ keyword }) };
};

const page = (current_page: number, last_page: number, ...ids: number[]): ApiResult<Item[]> => ({
  success: true,
  data: ids.map((id) => ({ id })),
  page: { current_page, last_page, per_page: 12, to: 0, total: 0 },
});

const idsOf = (result: { current: { items?: Item[] } }) => result.current.items?.map(({ id }) => id);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(resetAllModal());
});

test('the next page is asked for once, is added, and the last page ends the list', async () => {
  const { questions, result } = setUp();
  expect(result.current.isLoading).toBe(true);
  await questions[0].answer(page(1, 2, 1, 2));
  expect(result.current.isLoading).toBe(false);

  const { loadMore } = result.current;
  act(() => {
    loadMore();
    loadMore();
  });
  expect(questions.map(({ query }) => query)).toEqual([
    { per_page: 12, offset: 0 },
    { per_page: 12, offset: 13, current_page: 1, last_page: 2, to: 0, total: 0 },
  ]);
  await questions[1].answer(page(2, 2, 2, 3));
  expect(idsOf(result)).toEqual([1, 2, 3]);

  // The list may not have been drawn anew yet.
  act(() => loadMore());
  act(() => result.current.loadMore());
  expect(questions).toHaveLength(2);
  expect(idsOf(result)).toEqual([1, 2, 3]);
});

test('a slow answer to an earlier search does not replace the later one', async () => {
  const { questions, result, search } = setUp();
  await questions[0].answer(page(1, 1, 1));
  search('he');
  search('heart');
  await questions[2].answer(page(1, 1, 7));
  await questions[1].answer(page(1, 1, 8, 9));
  expect(questions[2].query).toMatchObject({ keyword: 'heart' });
  expect(idsOf(result)).toEqual([7]);
});

test('a failure is told and keeps what was there, and can be repeated', async () => {
  const { questions, result } = setUp();
  await questions[0].answer(page(1, 2, 1));
  act(() => result.current.loadMore());
  await questions[1].answer({ success: false, status: 500 });
  expect(result.current).toMatchObject({ hasFailed: true, isLoadingMore: false });
  expect(idsOf(result)).toEqual([1]);
  act(() => result.current.loadMore());
  expect(questions).toHaveLength(2);

  act(() => void result.current.retry());
  expect(questions[2].query).toEqual(questions[1].query);
  await questions[2].answer(page(2, 2, 2));
  expect(result.current).toMatchObject({ hasFailed: false, isLoadingMore: false });
  expect(idsOf(result)).toEqual([1, 2]);

  act(() => void result.current.reload());
  expect(result.current.isLoading).toBe(true);
  await questions[3].answer(page(1, 1, 4));
  expect(result.current).toMatchObject({ hasFailed: false, isLoading: false });
  expect(idsOf(result)).toEqual([4]);
});

test('a search that fails does not show what an earlier one has found', async () => {
  const { questions, result, search } = setUp();
  await questions[0].answer(page(1, 1, 1));
  search('heart');
  await questions[1].answer({ success: false });
  expect(result.current).toMatchObject({ items: undefined, hasFailed: true });
});

test('without a question there is nothing, and nothing breaks', () => {
  const load = async () => page(1, 1, 1);
  const { result } = renderScreenHook(() => usePagedList(load, undefined));
  expect(result.current).toMatchObject({ items: undefined, isLoading: false, hasFailed: false });
});

test('rows whose id is missing all show', async () => {
  const { questions, result } = setUp();
  await questions[0].answer({ success: true, data: [{}, {}, { id: 1 }, { id: 1 }] as Item[] });
  expect(idsOf(result)).toEqual([undefined, undefined, 1]);
});
