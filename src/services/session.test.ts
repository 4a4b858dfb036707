/*
 * Checks that ending a session removes its tokens, and what is left when the store fails. Each
 * test starts from the five entries that `beforeEach` writes, with a letter of its own for each
 * token, so a value in an expectation tells where it came from. `store` writes past `tokens`,
 * which puts the copies in memory to the test.
 */
import { secureStore } from '@/platform/secureStore';
import { settings } from '@/utils/settings';
import { createKeychainStorage } from './createKeychainStorage';
import { forgetSession } from './session';
import { tokens } from './tokens';

const store = createKeychainStorage();
/**
 * Only the next call fails; later ones reach the real store again.
 */
const failOnce = (operation: 'setItem' | 'removeItem') =>
  jest.spyOn(secureStore, operation).mockRejectedValueOnce(new Error('The store is locked.'));

const readAll = async () => [
  await tokens.getQARToken(),
  await tokens.getRefreshToken(),
  await tokens.getQAR_Ombrix_Token(),
  await store.getItem('vt_token'),
  await store.getItem('firstTimeLogin'),
];

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await store.setItem('vt_token', 'a');
  await store.setItem('firstTimeLogin', 'true');
  await tokens.setQARToken('b');
  await tokens.setRefreshToken('c');
  await tokens.setQAR_Ombrix_Token('d');
  settings.api_token = 'a';
});
afterEach(() => jest.restoreAllMocks());

it('forgets every token, in the store and in memory', async () => {
  expect(await readAll()).toEqual(['b', 'c', 'd', 'a', 'true']);
  await store.setItem('older app', 'kept');
  await forgetSession();
  expect(await readAll()).toEqual([null, null, null, null, null]);
  expect(settings.api_token).toBeUndefined();
  expect(await store.getItem('older app')).toBe('kept');
});

it('tells what the tokens were: the servers know the session by them', async () => {
  expect(await forgetSession()).toEqual({ health: 'a', signIn: 'b', signInRefresh: 'c' });
  expect(await forgetSession()).toEqual({ health: null, signIn: null, signInRefresh: null });
});

it('forgets the others when one entry cannot be removed', async () => {
  failOnce('removeItem');
  expect(await forgetSession()).toMatchObject({ health: 'a' });
  // Five entries less four removals leave one: the rejected removal keeps its entry and does not
  // stop the others.
  expect((await readAll()).filter(Boolean)).toHaveLength(1);
});

it('keeps the earlier token when a new one cannot be stored', async () => {
  failOnce('setItem');
  await tokens.setQARToken('new');
  // The copy in memory changes only after the store has accepted the value, so this read still
  // gives 'b'.
  expect(await tokens.getQARToken()).toBe('b');
  failOnce('setItem');
  await expect(tokens.setRefreshToken('new')).rejects.toThrow('locked');
  expect(await tokens.getRefreshToken()).toBe('c');
});

it('answers from memory, but never with what another writer has replaced', async () => {
  const read = jest.spyOn(secureStore, 'getItem');
  // `beforeEach` set 'b' through `tokens`, which left a copy in memory.
  expect(await tokens.getQARToken()).toBe('b');
  expect(read).not.toHaveBeenCalled();
  await store.setItem('qar_token', 'newer');
  expect(await tokens.getQARToken()).toBe('newer');
  await tokens.setQARToken('');
  expect(await tokens.getQARToken()).toBeNull();
});
