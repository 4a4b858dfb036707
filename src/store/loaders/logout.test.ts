import { changeLanguage } from '@/lang';
import { biometrics } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { keptFiles } from '@/platform/keptFiles';
import { links } from '@/platform/links';
import { pageMemory } from '@/platform/pageMemory';
import { push } from '@/platform/push';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import { type BackEnd, startBackEnd } from '@/services/testing/backEnd';
import { getFcmToken } from '@/utils/getFcmToken';
import { holdLaunchLink, takeHeldLink } from '@/utils/launch';
import { settings } from '@/utils/settings';
import { store } from '..';
import { setSteps } from '../appointment';
import { callingState, setCallingStep } from '../callSteps';
import { setMyImageStep } from '../myImage';
import { setPayment } from '../payment';
import { setUser } from '../user';
import { setCurrentHospital } from '../userHospitals';
import { setListConfig } from '../vitals';
import { logout, logoutIfSignedIn, readyForSignIn } from './logout';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));
jest.mock('@/platform/push', () => ({
  push: {
    requestPermission: async () => ({ status: 'granted', receives: true }),
    getToken: jest.fn(),
    deleteToken: jest.fn(),
    dismissAll: jest.fn(),
    initialMessage: async () => null,
    initialPress: async () => null,
  },
}));

const PREVIOUS = 'com.vitaro.approot';
const previousState = (pinState: unknown) => JSON.stringify({ pincodeReducer: JSON.stringify(pinState) });

let backEnd: BackEnd;
beforeAll(async () => {
  backEnd = await startBackEnd();
});
afterAll(() => backEnd.stop());

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  backEnd.reset();
  // Push tokens are counted up, and only the network lets go of one.
  let count = 1;
  jest.mocked(push.getToken).mockImplementation(async () => `push ${count}`);
  jest.mocked(push.deleteToken).mockImplementation(async () => void (count += 1));
  await getFcmToken();

  await storage.setItem('user_uuid', 'somsri');
  await secureStore.setItem('vt_token', 'token');
  await secureStore.setItem(PREVIOUS, previousState({ pinData: { token: 'previous' } }));
  Object.assign(settings, {
    api_url: `${backEnd.address}/health`,
    qar_url: `${backEnd.address}/signin`,
    device_code: 'phone',
    api_token: 'token',
    my_health_verified: 'now',
    health_consent: { codes: [] },
    has_bio_verified: true,
  });
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 7 } }));
  store.dispatch(setUser({ uuid: 'somsri' }));
  store.dispatch(setSteps({ item_4: 'SELFPAY' }));
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false }));
  store.dispatch(setMyImageStep({ memberId: 501 }));
  store.dispatch(setCallingStep({ ...callingState(store.getState()), clinic: 3 }));
  store.dispatch(setListConfig({ features: { csat: true } }));
});
afterEach(() => jest.useRealTimers());

const OF_THE_PHONE = ['api_url', 'qar_url', 'device_code', 'fcm_token'];

/** What another person would find on the phone. */
const inSight = () => ({
  settings: Object.keys(settings).filter((name) => !OF_THE_PHONE.includes(name)),
  // What the server has configured holds for everybody.
  store: { ...store.getState().rootReducer, vitals: undefined },
});
const stored = async () => [await storage.getItem('user_uuid'), await secureStore.getItem('vt_token')];

const NOTHING = { settings: [], store: { ...store.getState().rootReducer, vitals: undefined } };

const fails = async () => {
  throw new Error('refused');
};

/** Runs the waits of the app alone: the local server works on. */
const fakeWaits = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });

const told = () => backEnd.received.map(({ method, url, headers }) => [`${method} ${url}`, headers.authorization]);

it('forgets the person at once, though no server answers, and holds the next one for a few seconds', async () => {
  const isAsked = new Promise<void>((resolve) => {
    backEnd.answerWith(() => {
      resolve();
      return new Promise(() => undefined);
    });
  });
  const clearFiles = jest.spyOn(keptFiles, 'clear').mockResolvedValue('done');
  const clearPages = jest.spyOn(pageMemory, 'clear');
  fakeWaits();
  const leaving = store.dispatch(logout());
  expect(inSight()).toEqual(NOTHING);
  await leaving;
  expect(await stored()).toEqual([null, null]);
  // Its messages still lie in the phone's notification centre.
  expect(push.dismissAll).toHaveBeenCalled();
  expect(clearFiles).toHaveBeenCalled();
  expect(clearPages).toHaveBeenCalled();
  expect(store.getState().rootReducer.vitals.listConfig).toEqual({ features: { csat: true } });
  expect(await OlderGenerationSession.token()).toBe('previous');

  await isAsked;
  const enter = jest.fn();
  const ready = readyForSignIn().then(enter);
  await jest.advanceTimersByTimeAsync(4900);
  expect(enter).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  await ready;
  expect(settings.fcm_token).toBe('push 2');
});

it('holds the next person no longer when the push service is silent too', async () => {
  settings.api_url = 'http://127.0.0.1:1';
  let answer = () => {};
  jest.mocked(push.deleteToken).mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  fakeWaits();
  await store.dispatch(logout());
  const enter = jest.fn();
  void readyForSignIn().then(enter);
  await jest.advanceTimersByTimeAsync(4900);
  expect(enter).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(enter).toHaveBeenCalled();
  answer();
});

it('tells the server in the name of the session, first of the key that signs for the person', async () => {
  jest.spyOn(biometrics, 'keysExist').mockResolvedValue(true);
  const deleteKeys = jest.spyOn(biometrics, 'deleteKeys').mockResolvedValue();
  await store.dispatch(logout());
  await readyForSignIn();
  expect(told()).toEqual([
    ['PUT /health/user-api/users/me/logins/rsa', 'Bearer token'],
    ['POST /health/user-api/logout', 'Bearer token'],
  ]);
  expect(JSON.parse(backEnd.received[0].body)).toMatchObject({
    nounce: expect.stringMatching(/^somsri\|phone\|\d+$/),
    public_key: null,
  });
  expect(deleteKeys).toHaveBeenCalledTimes(1);
  expect(settings.fcm_token).toBe('push 1');
});

it('tells nobody when there is no session', async () => {
  await secureStore.removeItem('vt_token');
  await store.dispatch(logout());
  await readyForSignIn();
  expect(told()).toEqual([]);
});

it('ends the session at the central sign-in service too, though its token is outdated', async () => {
  await secureStore.setItem('qar_token', 'outdated');
  await secureStore.setItem('qar_refresh_token', 'refresh');
  backEnd.answerWith(({ url, headers }) => {
    if (url.endsWith('/refresh')) return { body: { success: true, data: { access_token: 'renewed' } } };
    return { status: headers.authorization === 'Bearer outdated' ? 401 : 200 };
  });
  await store.dispatch(logout());
  await readyForSignIn();
  expect(told()).toEqual(
    expect.arrayContaining([
      ['POST /health/user-api/logout', 'Bearer token'],
      ['POST /signin/user-api/logout', 'Bearer renewed'],
    ]),
  );
});

it('gives up the push token once there is a network, when the server did not hear of the logout', async () => {
  settings.api_url = 'http://127.0.0.1:1';
  const renew = jest.mocked(push.deleteToken).getMockImplementation();
  jest.mocked(push.deleteToken).mockImplementation(fails);
  fakeWaits();
  await store.dispatch(logout());
  await readyForSignIn();
  // Nobody may take over an address at which the messages of somebody else arrive.
  expect(settings.fcm_token).toBeUndefined();

  jest.mocked(push.deleteToken).mockImplementation(renew);
  await jest.advanceTimersByTimeAsync(15_000);
  await readyForSignIn();
  await jest.advanceTimersByTimeAsync(60_000);
  expect([settings.fcm_token, await push.getToken()]).toEqual(['push 2', 'push 2']);
});

it.each([
  ['secure store', () => jest.spyOn(secureStore, 'removeItem').mockImplementation(fails), [null, 'token']],
  ['key-value store', () => jest.spyOn(storage, 'clear').mockImplementation(fails), ['somsri', null]],
  ['biometric sensor', () => jest.spyOn(biometrics, 'keysExist').mockImplementation(fails), [null, null]],
])('still forgets everything else when the %s fails', async (_, breakIt, left) => {
  breakIt();
  await store.dispatch(logout());
  expect(inSight()).toEqual(NOTHING);
  expect(await stored()).toEqual(left);
});

it('forgets a link that waited for the person, but not one that waits for whoever comes', async () => {
  jest.spyOn(links, 'initial').mockResolvedValue('vitaro://payment');
  await holdLaunchLink();
  await store.dispatch(logout());
  expect(takeHeldLink()).toBeNull();
  await holdLaunchLink();
  await store.dispatch(logout());
  expect(takeHeldLink()).toBe('vitaro://payment');
});

it('leaves the next sign-in in the language of the phone’s owner', async () => {
  await changeLanguage('en');
  await store.dispatch(logout());
  expect(await storage.getItem('userPreferredLanguage')).toBe('en');
});

it('on a return to the sign-in it ends a session, and does nothing when there is none', async () => {
  // Another screen has forgotten the token in memory alone.
  delete settings.api_token;
  await store.dispatch(logoutIfSignedIn());
  expect(await stored()).toEqual([null, null]);
  await storage.setItem('userPreferredLanguage', 'en');
  await store.dispatch(logoutIfSignedIn());
  expect(await storage.getItem('userPreferredLanguage')).toBe('en');
});

describe('the login of the previous generation', () => {
  test.each([
    [
      'lies in the entry of this build when the other is unreadable',
      '{',
      previousState({ pinData: { token: 'own' } }),
      'own',
    ],
    [
      'is absent at once when its state has no token',
      previousState({ pinData: {} }),
      previousState({ pinData: { token: 'own' } }),
      '',
    ],
    ['is absent when its state is empty', previousState(null), previousState({ pinData: { token: 'own' } }), ''],
    ['is absent without entries', '', '', ''],
  ])('%s', async (_, previous, own, token) => {
    await secureStore.setItem(PREVIOUS, previous);
    await secureStore.setItem(`${device.applicationId()}root`, own);
    expect(await OlderGenerationSession.token()).toBe(token);
  });

  test('goes when its person has moved over', async () => {
    await OlderGenerationSession.remove();
    expect(await OlderGenerationSession.token()).toBe('');
  });
});
