import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { createKeychainStorage } from '@/services/createKeychainStorage';
import { ombrixService } from '@/services/ombrixService';
import { store } from '@/store';
import { setOmbrixSession, setOmbrixVisit, setUser, userState } from '@/store/user';
import { setVisit, NO_VISIT, visitState } from '@/store/visit';
import { moves, renderScreen } from '@/testing/screen';
import { type AppEvents, Event } from '@/utils/Event';
import { front } from '@/utils/front';
import { settings } from '@/utils/settings';
import { MQttManage } from './MQttManage';
import { VisitManager } from './VisitManager';

/** A broker's client that connects, ends and fails when the test says so. */
const mockClients: any[] = [];
jest.mock('mqtt', () => ({
  connect: (address: string, options: object) => {
    const listeners: Record<string, (...values: any[]) => void> = {};
    const client = {
      address,
      options,
      connected: false,
      on: (name: string, listener: () => void) => void (listeners[name] = listener),
      tell: (name: string, ...values: unknown[]) => {
        client.connected = name === 'connect' || (client.connected && name !== 'error');
        listeners[name](...values);
      },
      publish: jest.fn(),
      subscribe: jest.fn(),
      end: jest.fn((_force: boolean, _options: object, done: () => void) => void (client.ended = done)),
      ended: () => undefined as void,
    };
    mockClients.push(client);
    return client;
  },
}));

const ok = (data: unknown) => ({ success: true, data }) as never;
const refused = { success: false, status: 500 } as never;
const state = () => userState(store.getState());
const say = (text: string, topic = 'clinics/3/patients/c1/visits/7') =>
  act(async () => mockClients.at(-1).tell('message', topic, new TextEncoder().encode(text)));

const wish: AppEvents['CREATE_NEW_VISIT'] = {
  clinic_data: { id: 3 },
  account_id: 1,
  doctor_id: 9,
  patient_symptom: '-',
};
const open = (more = {}) => act(async () => Event.emit('CREATE_NEW_VISIT', { ...wish, ...more }));
const openAnother = (more = {}) => open({ ...more, givesUpPlace: true });

const start = () =>
  renderScreen(
    <>
      <MQttManage />
      <VisitManager />
    </>,
  );

let app: ReturnType<typeof start>;
let listen: jest.SpyInstance;
let visits: jest.SpyInstance;
let sessions: jest.SpyInstance;

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockClients.length = 0;
  settings.device_code = 'device';
  store.dispatch(setOmbrixSession(false));
  store.dispatch(setOmbrixVisit(false));
  store.dispatch(setVisit(NO_VISIT));
  store.dispatch(setUser({ uuid: 'me' }));
  listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  let count = 0;
  jest
    .spyOn(ombrixService, 'GET_ACCOUNT_SITE_SETTING')
    .mockResolvedValue(ok({ endpoints: { mqtt_uri: 'wss://broker.test' } }));
  sessions = jest
    .spyOn(ombrixService, 'POST_CLINICS_SESSION')
    .mockImplementation(async () => ok({ mqtt: { client_id: `c${++count}`, username: 'u' } }));
  visits = jest.spyOn(ombrixService, 'POST_NEW_VISIT').mockImplementation(async () => ok({ id: 6 + count }));
  await createKeychainStorage().clear();
  app = start();
  await act(async () => undefined);
});

it('opens a visit, lets the patient wait and tells the clinic that he or she is there', async () => {
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  const [client] = mockClients;
  // The digest of "device".
  expect(sessions).toHaveBeenCalledWith(3, {
    password_hash: '263a4dbe41488fb87214b0032339dbb9f0c8da14c16dfcf13084bf3c2552eca5',
  });
  expect(visits).toHaveBeenCalledWith(3, {
    client_id: 'c1',
    type: 'vdo',
    patient_symptom: '-',
    specific_provider_id: 9,
    source_application: 'vitaro',
  });
  expect(moves).toContainEqual(['navigate', 'WaitingCall']);
  const topic = 'clinics/3/patients/c1/client_status';
  expect(client.address).toBe('wss://broker.test');
  expect(client.options).toMatchObject({ clientId: 'c1', password: 'device', will: { topic, payload: 'OFFLINE' } });
  client.tell('connect');
  expect(client.publish).toHaveBeenCalledWith(topic, 'ONLINE', { retain: false });
  expect(client.subscribe.mock.calls[0][0]).toBe('clinics/3/patients/c1/#');
});

it('leaves whoever reads a message meanwhile there, and lets him or her wait afterwards', async () => {
  const stand = (...names: string[]) => {
    const routes = names.map((name) => ({ key: name, name }));
    front.follow(() => ({ routes: [{ key: 'Shown', name: 'Shown', state: { routes } }] }));
    front.changed();
  };
  act(() => stand('DoctorList'));
  visits.mockImplementation(async () => {
    stand('DoctorList', 'PaymentDetails');
    return ok({ id: 7 });
  });
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  expect(moves).toEqual([]);
  act(() => stand('DoctorList'));
  expect(moves).toEqual([['navigate', 'WaitingCall']]);
  front.follow(() => undefined);
});

it('opens one visit for two presses, and none when the clinic gives no session', async () => {
  await act(async () => {
    Event.emit('CREATE_NEW_VISIT', wish);
    Event.emit('CREATE_NEW_VISIT', wish);
  });
  expect(visits).toHaveBeenCalledTimes(1);
  sessions.mockResolvedValue(refused);
  await open();
  expect(visits).toHaveBeenCalledTimes(1);
  expect(state().ombrixSiteConfig).toBeTruthy();
});

it('keeps the place at the clinic when nobody knows whether the visit was opened', async () => {
  visits.mockResolvedValueOnce({ success: false } as never);
  await open();
  await open();
  expect(visits.mock.calls.map(([, { client_id }]) => client_id)).toEqual(['c1', 'c1']);
  await openAnother();
  expect(visits.mock.lastCall[1].client_id).toBe('c2');
});

it.each([
  ['PATIENT_CALLING', [['navigate', 'ConfereceCall', { isConnected: true }]]],
  ['PATIENT_HOLDING', [['navigate', 'QarTeleSeachClinic', { isConnected: true }]]],
  ['patient_calling', []],
  ['PATIENT_CALLING\n', []],
  ['ONLINE', []],
])('%j moves the patient to %j', async (text, expected) => {
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  await say(text);
  expect(moves.slice(1)).toEqual(expected);
});

it('takes leave once when the visit is finished, under the topic of its presence', async () => {
  const closed = jest.fn(() => Event.emit('CLOSE_VISIT', { disconnectType: 'OFFLINE' }));
  Event.on('CLOSE_CONFERENCES', closed);
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  const [client] = mockClients;
  client.tell('connect');
  client.publish.mockClear();
  await say('PATIENT_FINISHED');
  Event.off('CLOSE_CONFERENCES', closed);
  expect(closed).toHaveBeenCalledTimes(1);
  expect(client.publish.mock.calls).toEqual([['clinics/3/patients/c1/client_status', 'OFFLINE', { retain: false }]]);
  expect(client.end).toHaveBeenCalledTimes(1);
});

it('leaves the connection of an earlier visit before it connects for the next', async () => {
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  const [first] = mockClients;
  first.tell('connect');
  await openAnother();
  expect(mockClients).toHaveLength(1);
  await act(async () => first.ended());
  await waitFor(() => expect(mockClients).toHaveLength(2));
  expect(mockClients[1].options.clientId).toBe('c2');
});

it('hears of a call that came while the phone slept, and enters its room', async () => {
  jest.spyOn(ombrixService, 'GET_VISIT_DETAIL').mockResolvedValue(ok({ id: 7, state: { key: 'PATIENT_CALLING' } }));
  const room = { orvo_uri: 'https://meet.test', room_id: 'r7' };
  jest.spyOn(ombrixService, 'GET_VISIT_CURRENT_ROOM').mockResolvedValue(ok({ vdo_setting: room }));
  const wake = () => act(async () => listen.mock.lastCall[1]('active'));
  await wake();
  expect(moves).toEqual([]);
  await open();
  await wake();
  expect(moves.at(-1)).toEqual(['navigate', 'ConfereceCall', { isConnected: true }]);
  expect(visitState(store.getState()).call).toEqual({ id: '7', room });
});

it.each([
  ['does not load', async () => refused],
  ['cannot even be asked for', () => Promise.reject(new Error('the keychain is busy'))],
])('leaves the clinic where the visit %s, and comes back with the next answer', async (_case, fail) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const detail = jest.spyOn(ombrixService, 'GET_VISIT_DETAIL').mockImplementation(fail);
  await open();
  const [client] = mockClients;
  client.tell('connect');
  await say('PATIENT_CALLING');
  expect(client.end).toHaveBeenCalledTimes(1);
  // On a dead network the connection never confirms its end.
  detail.mockResolvedValue(ok({ id: 7, state: { key: 'PATIENT_HOLDING' } }));
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  expect(mockClients).toHaveLength(2);
  expect(mockClients[1].options.clientId).toBe('c1');
  jest.useRealTimers();
});

it('finds the visit again when the connection comes back', async () => {
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  const [client] = mockClients;
  await act(async () => client.tell('error', new Error('lost')));
  expect(state().ombrixVisit).toBe(false);
  await act(async () => {
    client.tell('connect');
    client.subscribe.mock.lastCall[1](null);
  });
  expect(state().ombrixVisit).toMatchObject({ currentVisit: { id: 7 } });
  expect(state().ombrixSession).toMatchObject({ device_id: 'device' });
});

it('leaves the clinic when the person signs out', async () => {
  await open();
  await waitFor(() => expect(mockClients).toHaveLength(1));
  await act(async () => store.dispatch(setUser({})));
  expect(mockClients[0].end).toHaveBeenCalled();
  expect(state().ombrixVisit).toBe(false);
});

it.each([
  ['the end of the app, for the same person', NO_VISIT, 'me', 1],
  ['the end of the app, but not for somebody else', NO_VISIT, 'another', 0],
  ['the end of its window alone', undefined, 'me', 1],
])('a visit is connected again after %s', async (_, left, uuid, count) => {
  const detail = jest.spyOn(ombrixService, 'GET_VISIT_DETAIL').mockResolvedValue(refused);
  await open();
  expect(mockClients).toHaveLength(1);
  await act(async () => app.unmount());
  mockClients.length = 0;
  if (left) store.dispatch(setVisit(left));
  store.dispatch(setUser({ uuid }));
  detail.mockResolvedValue(ok({ id: 7, state: { key: 'PATIENT_WAITING' } }));
  start();
  await act(async () => undefined);
  expect(mockClients.map(({ options }) => options.clientId)).toEqual(Array(count).fill('c1'));
  expect(moves).toEqual(Array(count).fill(['navigate', 'QarTeleSeachClinic', { isConnected: true }]));
});

it.each([
  [7, true],
  [9, false],
])('a visit that the clinic has not ended after %i hours is still open: %s', async (hours, isOpen) => {
  jest.spyOn(ombrixService, 'GET_VISIT_DETAIL').mockResolvedValue(ok({ id: 7, state: { key: 'PATIENT_WAITING' } }));
  await open();
  await act(async () => app.unmount());
  store.dispatch(setVisit(NO_VISIT));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * 3_600_000);
  start();
  await act(async () => undefined);
  expect(!!visitState(store.getState()).place).toBe(isOpen);
  expect(mockClients).toHaveLength(isOpen ? 2 : 1);
});

it.each([{ doctor_id: 10 }, { patient_symptom: 'ใจสั่น' }, { photos: [{}], photo_ids: [2] }])(
  'asks whoever waits before a wish with %j takes the place, and finds the way back for the same one',
  async (other) => {
    await open();
    await open();
    expect(moves.filter(([, to]) => to === 'WaitingCall')).toHaveLength(2);
    await open(other);
    expect(visits).toHaveBeenCalledTimes(1);
    expect(visitState(store.getState()).wanted).toMatchObject(other);
    await openAnother(other);
    await open(other);
    expect(visits).toHaveBeenCalledTimes(2);
    expect(visitState(store.getState()).wanted).toBeUndefined();
  },
);
