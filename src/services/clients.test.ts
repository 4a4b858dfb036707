import { Event, type HttpErrorEvent } from '@/utils/Event';
import { settings } from '@/utils/settings';
import { list, record, recordOrNone } from './answers';
import { apiClient } from './apiClient';
import { authServiceClient } from './authServiceClient';
import { ClientTokenManager } from './ClientTokenManager';
import { createKeychainStorage } from './createKeychainStorage';
import { LoginService } from './LoginService';
import { ombrixService } from './ombrixService';
import { path } from './path';
import { forgetSession } from './session';
import { type BackEnd, type Received, type Reply, startBackEnd } from './testing/backEnd';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));

let mockAddress = '';
jest.mock('@/constants/environment', () => ({ ombrixUrl: () => `${mockAddress}/tele` }));

const store = createKeychainStorage();
const SECRETS = ['session-secret', 'sign-in-secret', 'refresh-secret', 'platform-secret', 'renewed-secret'];

let backEnd: BackEnd;
let published: [name: string, event: HttpErrorEvent][];
const consoleLines: unknown[][] = [];

beforeAll(async () => {
  backEnd = await startBackEnd();
  mockAddress = backEnd.address;
  for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    jest.spyOn(console, level).mockImplementation((...line) => void consoleLines.push(line));
  }
});
afterAll(() => backEnd.stop());

beforeEach(async () => {
  backEnd.reset();
  settings.api_url = `${backEnd.address}/health`;
  settings.qar_url = `${backEnd.address}/signin`;
  published = [];
  for (const name of ['NEW_HTTP_ERROR', 'QAR_HTTP_ERROR'] as const) {
    Event.off(name);
    Event.on(name, (event) => published.push([name, event]));
  }
  await store.setItem('vt_token', 'session-secret');
  await store.setItem('qar_token', 'sign-in-secret');
  await store.setItem('qar_refresh_token', 'refresh-secret');
  await store.setItem('Nuvex_token', 'platform-secret');
});

/** Whatever a test provokes: only the settings that an event carries may name a token. */
afterEach(() => {
  const told = JSON.stringify([
    consoleLines,
    published.map(([, { error, payload }]) => [error, { ...payload, config: undefined }]),
  ]);
  expect(SECRETS.filter((secret) => told.includes(secret))).toEqual([]);
});

describe('the main client', () => {
  it('gives a refusal inside a successful answer the form of any other', async () => {
    const body = { success: false, error_code: 'MEMBERCARD_NOT_FOUND', status: 404 };
    backEnd.answerWith(() => ({ body }));
    expect(await apiClient.get('/user-api/x')).toEqual({ ...body, data: body });
    expect(published).toEqual([]);
  });

  it('drops what is null, however deep, and keeps every other value', async () => {
    const data = [{ id: 0, name: '', patient: null, tags: [null, { at: null, ok: false }] }, null];
    backEnd.answerWith(() => ({ body: { success: true, data, page: null } }));
    expect(await apiClient.get('/user-api/x')).toEqual({
      success: true,
      data: [{ id: 0, name: '', tags: [{ ok: false }] }],
    });
  });

  it.each([undefined, ''])('sends nothing about a record whose id is %p, and calls that refused', async (id) => {
    const refused = { success: false, status: 400 };
    expect(await apiClient.delete(path`/user-api/x/${id}`)).toMatchObject(refused);
    expect(await authServiceClient.get(`${path`/user-api/x/${id}`}/y`)).toMatchObject(refused);
    expect(backEnd.received).toEqual([]);
  });

  it('turns a refused request into a record and tells of it before it resolves', async () => {
    const body = { success: false, error_code: 'TOKEN_INVALID' };
    backEnd.answerWith(() => ({ status: 401, body }));
    const toldBefore = apiClient.post('/user-api/x', { a: 1 }).then((result) => ({ result, told: published.length }));

    const { result, told } = await toldBefore;
    expect(result).toEqual({ success: false, data: body, status: 401, error: expect.any(String) });
    expect(JSON.stringify(result)).not.toContain('secret');
    expect(told).toBe(1);
    const [name, event] = published[0];
    expect(name).toBe('NEW_HTTP_ERROR');
    expect(event.error).toBe(result);
    expect(event.payload).toMatchObject({
      config: { baseURL: `${backEnd.address}/health`, headers: { Authorization: 'Bearer session-secret' } },
      url: '/user-api/x',
      params: { a: 1 },
    });
  });

  it('lets no phone keep an answer, for the next person asks under the same address', async () => {
    await apiClient.get('/user-api/users/me');
    expect(backEnd.received[0].headers['cache-control']).toMatch(/no-cache.*no-store/);
  });

  it('has no data for a refusal without a body', async () => {
    backEnd.answerWith(() => ({ status: 500, body: null }));
    expect(await apiClient.get('/user-api/x')).toMatchObject({ success: false, data: undefined, status: 500 });
  });

  it.each([
    ['nothing', 200, null],
    ['a page', 200, '<html>Sign in to the hotel network</html>'],
    ['the page of a gateway', 404, '<html>Not found</html>'],
  ])('takes %s for no answer at all', async (_, status, body) => {
    backEnd.answerWith(() => ({ status, body }));
    expect(await apiClient.get('/user-api/x')).toMatchObject({ success: false, status: undefined });
  });

  it.each([
    ['a list', list, [[], [{ id: 1 }]], [undefined, null, {}, 'none']],
    ['a record', record, [{}, { id: 1 }, []], [undefined, null, 'none']],
  ])('takes a success without %s that is needed for a failure', async (_, needs, sound, unsound) => {
    const answers = async (all: unknown[]) => {
      const results: boolean[] = [];
      for (const data of all) {
        backEnd.answerWith(() => ({ body: { success: true, data } }));
        results.push((await needs(apiClient.get<never>('/user-api/x'))).success);
      }
      return new Set(results);
    };
    expect(await answers(sound)).toEqual(new Set([true]));
    expect(await answers(unsound)).toEqual(new Set([false]));
  });

  it.each([[undefined], [null], [[]], [{}]])('knows %j for no record', async (data) => {
    expect(await recordOrNone(Promise.resolve({ success: true, data }))).toEqual({ success: true, data: null });
  });

  it('tells nobody when no answer comes', async () => {
    settings.api_url = 'http://127.0.0.1:1';
    const result = await apiClient.get('/user-api/x');
    expect(result).toEqual({ success: false, data: undefined, status: undefined, error: expect.any(String) });
    expect(JSON.stringify(result)).not.toContain('secret');
    expect(published).toEqual([]);
  });

  it.each([
    ['vitaro', 'health', 'session-secret'],
    ['ombrix', 'tele', 'platform-secret'],
    ['OMBRIX', 'health', 'session-secret'],
    ['qar', 'signin', 'sign-in-secret'],
  ])('takes the address and the token of the key "%s"', async (authKey, place, token) => {
    await apiClient.getQar('/x', undefined, undefined, { authKey });
    const [{ url, headers }] = backEnd.received;
    expect([url, headers.authorization]).toEqual([`/${place}/x`, `Bearer ${token}`]);
  });

  it('names null as the token before any login', async () => {
    await store.clear();
    await apiClient.get('/user-api/config');
    expect(backEnd.received[0].headers.authorization).toBe('Bearer null');
  });

  it('gives up a request that is never answered, and tells of it as of a lost network', async () => {
    const isAsked = new Promise<void>((resolve) => {
      backEnd.answerWith(() => {
        resolve();
        return new Promise(() => undefined);
      });
    });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });
    const answer = apiClient.get('/user-api/x');
    await isAsked;
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    expect(await answer).toMatchObject({ success: false, status: undefined });
    expect(published).toEqual([]);
  });

  it('reports an upload in whole percent', async () => {
    const form = new FormData();
    form.append('file', 'x'.repeat(3_000_000));
    const progress: number[] = [];
    await apiClient.post_formdata('/user-api/x', form, (percent) => progress.push(percent));
    expect(progress.length).toBeGreaterThan(0);
    expect(progress.every(Number.isInteger)).toBe(true);
    expect(progress.at(-1)).toBe(100);
  });
});

describe('the client of the sign-in service', () => {
  const isRefresh = ({ url }: Received) => url === '/signin/user-api/refresh';
  const renewed = { success: true, data: { access_token: 'renewed-secret', refresh_token: 'next-refresh-secret' } };
  const refused = { status: 401, body: { success: false, error_code: 'TOKEN_INVALID' } };

  /** Every first try is refused; the renewal waits until all of them have been. */
  const refuseTogether = (count: number, refresh: { status?: number; body: unknown }) => {
    let open: () => void;
    const allRefused = new Promise<void>((resolve) => (open = resolve));
    let refusals = 0;
    backEnd.answerWith(async (request) => {
      if (isRefresh(request)) {
        await allRefused;
        // The last refusal has left the server, but not yet arrived.
        await new Promise((resolve) => setTimeout(resolve, 50));
        return refresh;
      }
      if (request.headers.authorization === 'Bearer renewed-secret') {
        return { body: { success: true, data: request.url } };
      }
      refusals += 1;
      if (refusals === count) open();
      return refused;
    });
  };

  const postFive = () => Promise.all([1, 2, 3, 4, 5].map((n) => authServiceClient.post(`/p${n}`, { n })));

  it('renews the token once for five requests that are refused together, and sends each again', async () => {
    refuseTogether(5, { body: renewed });
    const results = await postFive();

    expect(results).toEqual([1, 2, 3, 4, 5].map((n) => ({ success: true, data: `/signin/p${n}` })));
    expect(backEnd.received.filter(isRefresh).map(({ body }) => JSON.parse(body))).toEqual([
      { refresh_token: 'refresh-secret' },
    ]);
    expect(backEnd.received).toHaveLength(11);
    expect(await store.getItem('qar_token')).toBe('renewed-secret');
    // The old one is spent: the next renewal needs the new one.
    expect(await store.getItem('qar_refresh_token')).toBe('next-refresh-secret');
    expect(published).toEqual([]);
  });

  it.each([
    ['is refused', refused, 1],
    ['is refused for a spent token', { status: 400, body: { success: false } }, 1],
    ['meets a gateway', { status: 403, body: { message: 'Forbidden' } }, 0],
    ['brings no token', { body: { success: true, data: {} } }, 0],
  ])(
    'gives every request its own refusal when the renewal %s, and tries anew the next time',
    async (_, refresh, ends) => {
      const end = jest.fn();
      Event.on('SIGN_IN_ENDED', end);
      refuseTogether(5, refresh);
      const results = await postFive();
      Event.off('SIGN_IN_ENDED', end);
      expect(end).toHaveBeenCalledTimes(ends);

      expect(results.map((result) => 'status' in result && result.status)).toEqual([401, 401, 401, 401, 401]);
      const told = published.map(([name, { payload }]) => `${name} ${payload.url}`);
      expect(told).toEqual(expect.arrayContaining([1, 2, 3, 4, 5].map((n) => `QAR_HTTP_ERROR /p${n}`)));
      expect(backEnd.received.filter(isRefresh)).toHaveLength(1);
      expect(await store.getItem('qar_refresh_token')).toBe('refresh-secret');

      refuseTogether(1, { body: renewed });
      expect(await authServiceClient.post('/later')).toMatchObject({ success: true });
    },
  );

  it('does not renew again for a repeated request, nor for anything but a POST', async () => {
    backEnd.answerWith((request) => (isRefresh(request) ? { body: renewed } : refused));
    expect(await authServiceClient.post('/p')).toMatchObject({ status: 401 });
    expect(backEnd.received.map(({ url }) => url)).toEqual(['/signin/p', '/signin/user-api/refresh', '/signin/p']);

    backEnd.received.length = 0;
    expect(await authServiceClient.get('/g')).toMatchObject({ status: 401 });
    expect(await authServiceClient.put('/g')).toMatchObject({ status: 401 });
    expect(backEnd.received).toHaveLength(2);
  });
});

describe('an answer that comes when its person has signed out', () => {
  const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
  const ended = { status: 401, body: { success: false, error_code: 'TOKEN_INVALID' } };
  const renewed = {
    body: { success: true, data: { access_token: 'renewed-secret', refresh_token: 'refresh-secret' } },
  };

  const isRefresh = ({ url }: Received) => url.endsWith('/refresh');

  /** Somebody signs out and the next person signs in before the server gives the last answer. */
  const passOn = async (
    ask: () => Promise<unknown>,
    reply: (request: Received) => Reply,
    isLast = (_: Received) => true,
  ) => {
    let answerLast: () => void = () => undefined;
    const isNext = new Promise<void>((resolve) => (answerLast = resolve));
    const isAsked = new Promise<void>((resolve) => {
      backEnd.answerWith(async (request) => {
        if (isLast(request)) {
          resolve();
          await isNext;
        }
        return reply(request);
      });
    });
    let result: unknown = 'nothing';
    void ask().then((answer) => (result = answer));
    await isAsked;
    await forgetSession();
    await store.setItem('vt_token', 'next');
    await store.setItem('qar_token', 'next');
    answerLast();
    await pause();
    return result;
  };

  it.each<[string, () => Promise<unknown>, Reply, unknown]>([
    ['a record', () => apiClient.get('/user-api/users/me'), {}, 'nothing'],
    ['the end of the session', () => apiClient.get('/user-api/users/me'), ended, 'nothing'],
    ['a form', () => apiClient.post_formdata('/user-api/x', new FormData()), {}, 'nothing'],
    [
      'a login at the platform, which has no token yet',
      () => apiClient.postQar('/patient-api/login', {}, undefined, { authKey: 'ombrix' }),
      {},
      'nothing',
    ],
    ['a profile of the sign-in service', () => authServiceClient.get('/user-api/users/me'), {}, 'nothing'],
    ['a refusal of the sign-in service', () => authServiceClient.post('/user-api/x'), ended, 'nothing'],
    ['the configuration', () => apiClient.get('/user-api/config'), {}, { success: true, data: {} }],
  ])('%s: comes to nothing unless it is true for everybody', async (_, ask, reply, expected) => {
    expect(await passOn(ask, () => reply)).toEqual(expected);
    expect(published).toEqual([]);
  });

  it('leaves a renewal of tokens behind, and the next person has one of her own', async () => {
    const reply = (request: Received) => (isRefresh(request) ? renewed : ended);
    expect(await passOn(() => authServiceClient.post('/x'), reply, isRefresh)).toBe('nothing');
    expect(await store.getItem('qar_token')).toBe('next');

    backEnd.answerWith((request) => {
      if (isRefresh(request)) return renewed;
      return request.headers.authorization === 'Bearer renewed-secret' ? {} : ended;
    });
    expect(await authServiceClient.post('/x')).toMatchObject({ success: true });
  });

  it('a refused token that has been replaced ends no session', async () => {
    backEnd.answerWith(async () => {
      await store.setItem('vt_token', 'newer');
      return ended;
    });
    expect(await apiClient.get('/user-api/x')).toMatchObject({ status: 401 });
    expect(published).toEqual([]);
  });
});

describe('the teleconsultation platform', () => {
  const isLogin = ({ url }: Received) => url.endsWith('/login');

  it.each([
    ['accepts the new one', {}, [true, true]],
    ['refuses that too', { status: 401 }, [false, false]],
  ])('gets one new token for all refused requests and sends each once more: it %s', async (_, reply, expected) => {
    backEnd.answerWith((request) => {
      if (request.url.startsWith('/signin/')) return { body: { success: true, data: { code: 'c' } } };
      if (isLogin(request)) return { body: { success: true, data: {}, token: 'renewed-secret' } };
      return request.headers.authorization === 'Bearer renewed-secret' ? reply : { status: 401 };
    });
    const replies = await Promise.all([1, 2].map(ombrixService.GET_VISIT_DETAIL));
    expect(replies.map(({ success }) => success)).toEqual(expected);
    expect(backEnd.received.filter(isLogin)).toHaveLength(1);
    expect(backEnd.received.filter(({ url }) => url.includes('/visits/'))).toHaveLength(4);
  });
});

describe('signing in and out', () => {
  it('listens for messages, keeps the token and only then counts as signed in', async () => {
    delete settings.api_token;
    await store.removeItem('vt_token');
    const body = { provider: 'apple' as const, access_token: 'sign-in-secret' };
    const heard: unknown[] = [];
    const hear = async (event: unknown) => heard.push(event, settings.api_token, await store.getItem('vt_token'));
    Event.on('SUBSCRIBE_MESSAGING', hear);

    // Without a token nobody is signed in, whatever the server calls it.
    for (const success of [false, true]) {
      backEnd.answerWith(() => ({ body: { success, data: {} } }));
      expect(await LoginService.POST_LOGIN(body)).toMatchObject({ success: false });
      expect([heard, settings.api_token, await store.getItem('vt_token')]).toEqual([[], undefined, null]);
    }

    backEnd.answerWith(() => ({ body: { success: true, token: 'session-secret' } }));
    await LoginService.POST_LOGIN(body);
    Event.off('SUBSCRIBE_MESSAGING', hear);
    expect(heard.slice(0, 2)).toEqual([{ provider: 'apple' }, undefined]);
    expect([settings.api_token, await store.getItem('vt_token')]).toEqual(['session-secret', 'session-secret']);
  });

  it('signs out on this device even without a network', async () => {
    settings.api_token = 'session-secret';
    settings.api_url = 'http://127.0.0.1:1';
    const heard = jest.fn();
    Event.on('UNSUBSCRIBE_MESSAGING', heard);
    expect(await LoginService.POST_LOGOUT()).toMatchObject({ success: false, status: undefined });
    Event.off('UNSUBSCRIBE_MESSAGING', heard);
    expect(heard).toHaveBeenCalledTimes(1);
    expect(settings.api_token).toBeUndefined();
  });

  const DEVICE = { fcm_token: 'push', device_code: 'device' };

  it.each([
    [
      { provider: 'google', access_token: 'g', ref_no: 'r', password: 'p' },
      { provider: 'google', access_token: 'g', device_code: 'device' },
    ],
    [
      { provider: 'email', access_token: 'g', ref_no: 'r', password: 'p' },
      { provider: 'email', ref_no: 'r', password: 'p', ...DEVICE },
    ],
  ])('exchanges a login at the sign-in service for a code: %j', async (request, sent) => {
    Object.assign(settings, DEVICE);
    backEnd.answerWith(({ url }) => ({
      body: url.includes('authorize')
        ? { success: true, data: { code: 'the code' } }
        : { success: true, data: { access_token: 'renewed-secret', refresh_token: 'refresh-secret' } },
    }));
    expect(await ClientTokenManager.LOGIN(request)).toEqual({
      success: true,
      data: { access_token: 'renewed-secret', refresh_token: 'refresh-secret', auth_code: 'the code' },
    });
    expect(JSON.parse(backEnd.received[0].body)).toEqual(sent);
    expect(backEnd.received[1].headers.authorization).toBe('Bearer renewed-secret');
  });

  it('sends a one-time code once, though the rest of the login has to be tried again', async () => {
    let isWell = false;
    backEnd.answerWith(({ url }) => {
      if (!url.includes('authorize'))
        return { body: { success: true, data: { access_token: 'a', refresh_token: 'r' } } };
      return isWell ? { body: { success: true, data: { code: 'the code' } } } : { status: 500, body: {} };
    });
    const request = { provider: 'email', ref_no: 'once', password: 'p' };
    expect(await ClientTokenManager.LOGIN(request)).toBe(false);
    isWell = true;
    expect(await ClientTokenManager.LOGIN(request)).toMatchObject({ success: true });
    expect(backEnd.received.filter(({ url }) => url.endsWith('/login'))).toHaveLength(1);

    // Another code has proved nothing yet.
    backEnd.answerWith(() => ({ status: 400, body: {} }));
    expect(await ClientTokenManager.LOGIN({ ...request, password: 'q' })).toBe(false);
  });

  it.each([
    ['USER_INACTIVE', 'USER_INACTIVE'],
    // Told as a refusal, it would be the typed code that was wrong.
    ['TOKEN_INVALID', undefined],
  ])('after a right code %s is told as %s', async (error_code, told) => {
    backEnd.answerWith(({ url }) =>
      url.endsWith('/login')
        ? { body: { success: true, data: { access_token: 'a', refresh_token: 'r' } } }
        : { status: 401, body: { success: false, error_code } },
    );
    const reply = await ClientTokenManager.LOGIN_BY_CODE({ provider: 'email', ref_no: error_code, password: 'p' });
    expect(!reply.success && reply.data?.error_code).toBe(told);
  });

  it('has no tokens of the sign-in service left once that has ended the session', async () => {
    const held = () => Promise.all([ClientTokenManager.getQARToken(), ClientTokenManager.getRefreshToken()]);
    for (const [status, isEnded, left] of [
      [500, false, ['sign-in-secret', 'refresh-secret']],
      [200, true, [null, null]],
    ] as const) {
      backEnd.answerWith(() => ({ status, body: { success: isEnded } }));
      expect(await ClientTokenManager.LOGOUT()).toBe(isEnded);
      await new Promise((resolve) => setTimeout(resolve));
      expect(await held()).toEqual(left);
    }
  });

  it('resolves to false when the sign-in service answers without tokens', async () => {
    backEnd.answerWith(() => ({ body: { success: true, data: { refresh_token: 'refresh-secret' } } }));
    expect(await ClientTokenManager.LOGIN({ provider: 'email' })).toBe(false);
  });

  it('asks for no one-time code without a provider and a language', async () => {
    expect(await ClientTokenManager.OTP_BY_QAR({ lang: 'th' })).toBe('provider is required');
    expect(await ClientTokenManager.OTP_BY_QAR({ provider: 'email' })).toBe('language is required');
    expect(backEnd.received).toEqual([]);
  });
});
