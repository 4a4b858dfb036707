import { act } from '@testing-library/react-native';
import type { ApiResult } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalLoading, resetAllModal } from '@/store/modal';
import { renderScreenHook } from '@/testing/screen';
import { type LoadOptions, useLoad } from './useLoad';

type Reply = ApiResult<string | null>;
const found = (data: string | null): Reply => ({ success: true, data });
const FAILURE: Reply = { success: false, status: 500 };

/** Each question waits until the test answers it. */
const open = (person: string | undefined, options?: LoadOptions) => {
  const questions: { person: string; answer: (reply: Reply) => void; fail: (error: Error) => void }[] = [];
  const ask = (person: string) =>
    new Promise<Reply>((answer, fail) => {
      questions.push({ person, answer, fail });
    });
  const { result, rerender, unmount } = renderScreenHook(
    ({ person }: { person?: string }) => useLoad(ask, person && [person], options),
    {},
    { person },
  );
  return {
    questions,
    load: result,
    unmount,
    show: (next?: string) => rerender({ person: next }),
    answer: (at: number, reply: Reply) => act(async () => questions[at].answer(reply)),
  };
};

const isCovered = () => modalLoading(store.getState());
const isTold = () => modalError(store.getState()).isOpen;

const log = jest.spyOn(console, 'warn');

beforeEach(() => {
  log.mockReset();
  store.dispatch(resetAllModal());
});

test('the answer for one person is gone as soon as another one is asked for, and never comes back late', async () => {
  const { load, questions, show, answer } = open('Ann');
  expect(load.current).toMatchObject({ data: undefined, isLoading: true });
  await answer(0, found('of Ann'));
  expect(load.current).toMatchObject({ data: 'of Ann', isLoading: false });

  show('Bo');
  expect(load.current).toMatchObject({ data: undefined, isLoading: true });
  show('Cy');
  await answer(2, found('of Cy'));
  await answer(1, found('of Bo'));
  expect(load.current.data).toBe('of Cy');
  expect(questions.map(({ person }) => person)).toEqual(['Ann', 'Bo', 'Cy']);

  show();
  expect(load.current).toMatchObject({ data: undefined, isLoading: false, hasFailed: false });
});

test.each<[string, LoadOptions, Reply, object]>([
  ['a failure', {}, FAILURE, { hasFailed: true, isTold: false }],
  ['a failure that a card tells', { card: true }, FAILURE, { hasFailed: true, isTold: true }],
  ['an answer without data', {}, found(null), { hasFailed: true }],
  ['an answer that may be none', { mayBeNone: true }, found(null), { hasFailed: false, data: null }],
])('%s', async (_, options, reply, { isTold: told = false, ...expected }: { isTold?: boolean }) => {
  const { load, answer } = open('Ann', options);
  await answer(0, reply);
  expect(load.current).toMatchObject({ isLoading: false, ...expected });
  expect(isTold()).toBe(told);
  expect(log).toHaveBeenCalledTimes(load.current.hasFailed ? 1 : 0);

  act(() => void load.current.reload());
  expect(load.current).toMatchObject({ isLoading: true, hasFailed: false });
  await answer(1, found('here'));
  expect(load.current).toMatchObject({ isLoading: false, data: 'here' });
});

test('an exception on the way is a failure, not a wait for ever', async () => {
  const { load, questions } = open('Ann', { covers: true });
  await act(async () => questions[0].fail(new TypeError()));
  expect(load.current).toMatchObject({ isLoading: false, hasFailed: true });
  expect(isCovered()).toBe(false);
});

test.each([
  ['reload', true],
  ['refresh', false],
] as const)('a %s that fails takes nothing away', async (way, isSeen) => {
  const { load, answer } = open('Ann', { covers: true });
  await answer(0, found('first'));
  act(() => void load.current[way]());
  expect(load.current).toMatchObject({ data: 'first', isLoading: isSeen });
  expect(isCovered()).toBe(isSeen);
  await answer(1, FAILURE);
  expect(load.current).toMatchObject({ data: 'first', isLoading: false, hasFailed: false });
  expect(isTold()).toBe(isSeen);

  // Two at once: the later question counts.
  act(() => void load.current[way]());
  act(() => void load.current[way]());
  await answer(3, found('new'));
  await answer(2, found('old'));
  expect(load.current.data).toBe('new');
});

test('what an earlier search has found stays until the next answer, but not after a failure', async () => {
  const { load, show, answer } = open('he', { keeps: true });
  await answer(0, found('hearing'));
  show('heart');
  expect(load.current).toMatchObject({ data: 'hearing', isLoading: true });
  await answer(1, FAILURE);
  expect(load.current).toMatchObject({ data: undefined, hasFailed: true });
  expect(isTold()).toBe(false);
});

test('the cover goes with the screen, and a late failure is not told any more', async () => {
  const { answer, unmount } = open('Ann', { covers: true, card: true });
  expect(isCovered()).toBe(true);
  unmount();
  expect(isCovered()).toBe(false);
  await answer(0, FAILURE);
  expect(isTold()).toBe(false);
});
