import { storage } from '@/platform/storage';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { dozEdaveService } from '@/services/dozEdaveService';
import { notificationService } from '@/services/notificationService';
import type { ApiResult } from '@/services/types/core';
import { userService } from '@/services/userService';
import { settings } from '@/utils/settings';
import { store } from '..';
import { setDozEdave, setUser } from '../user';
import { setCurrentHospital } from '../userHospitals';
import { setListConfig } from '../vitals';
import { listNavigations } from './getSmartNavigations';
import { getCountNotification, getDozEdave, getSmartNavigations, getUserMe, resetAllStates } from '.';

jest.mock('@/services/ClientTokenManager', () => ({ ClientTokenManager: { QAR_PROFILE: jest.fn() } }));
jest.mock('@/services/dozEdaveService', () => ({ dozEdaveService: { GET_FIT_POINT: jest.fn() } }));
jest.mock('@/services/notificationService', () => ({
  notificationService: { GET_COUNT_MY_NOTIFICATIONS: jest.fn() },
}));
jest.mock('@/services/userService', () => ({ userService: { GET_USER: jest.fn(), GET_NAVIGATIONS: jest.fn() } }));

const answer = (operation: unknown, result: ApiResult) => jest.mocked(operation as jest.Mock).mockResolvedValue(result);
const user = () => store.getState().rootReducer.user;
const settle = () => new Promise((resolve) => setImmediate(resolve));

let written: jest.SpyInstance;

beforeEach(() => {
  jest.clearAllMocks();
  written = jest.spyOn(console, 'warn').mockImplementation();
  settings.is_vitaroConfig = true;
  store.dispatch(resetAllStates());
});

const person = { uuid: 'u-1', has_pin: false, profile: { preferred_language: 'en' } };

test('keeps the person, the PIN flag as a text and the preferred language', async () => {
  answer(userService.GET_USER, { success: true, data: person });
  await store.dispatch(getUserMe());
  expect(user().user).toEqual(person);
  expect(store.getState().persisted.userPersist.userHapPin).toBe('false');
  expect(await storage.getItem('userPreferredLanguage')).toBe('en');
  expect(ClientTokenManager.QAR_PROFILE).not.toHaveBeenCalled();
});

test('takes the current language for a person who prefers none', async () => {
  answer(userService.GET_USER, { success: true, data: { uuid: 'u-1' } });
  await store.dispatch(getUserMe());
  expect(await storage.getItem('userPreferredLanguage')).toBe('th');
  expect(store.getState().persisted.userPersist.userHapPin).toBeUndefined();
});

test('in telemedicine mode also loads the record of the sign-in service', async () => {
  settings.is_vitaroConfig = false;
  answer(userService.GET_USER, { success: true, data: person });
  jest.mocked(ClientTokenManager.QAR_PROFILE).mockResolvedValue({ uuid: 'q-1' });
  await store.dispatch(getUserMe());
  await settle();
  expect(user().qarUser).toMatchObject({ qarUserProfile: { uuid: 'q-1' }, qarUserUuid: { uuid: 'q-1' } });
});

test('writes no token to the console when a request fails', async () => {
  const config = { headers: { Authorization: 'Bearer secret' } };
  const failure: ApiResult = { success: false, status: 500, data: { error_code: 'BROKEN' }, error: { config } };
  answer(notificationService.GET_COUNT_MY_NOTIFICATIONS, failure);
  answer(userService.GET_NAVIGATIONS, failure);
  jest.mocked(userService.GET_USER).mockRejectedValue(Object.assign(new Error('failed'), { config }));
  await store.dispatch(getCountNotification());
  await store.dispatch(getSmartNavigations());
  expect(await store.dispatch(getUserMe())).toEqual({ success: false });
  expect(JSON.stringify(written.mock.calls)).toContain('BROKEN');
  expect(written).toHaveBeenCalledTimes(3);
  expect(JSON.stringify(written.mock.calls)).not.toContain('secret');
});

test('adds up the unread notifications and keeps the sum when a later request fails', async () => {
  answer(notificationService.GET_COUNT_MY_NOTIFICATIONS, { success: true, data: { news: 2, payment: 1, other: 0 } });
  await store.dispatch(getCountNotification());
  answer(notificationService.GET_COUNT_MY_NOTIFICATIONS, { success: false });
  await store.dispatch(getCountNotification());
  expect(user().notificationCount).toBe(3);
});

test('keeps the fit points when a later request fails', async () => {
  answer(dozEdaveService.GET_FIT_POINT, { success: true, data: { dozedave_member: { point: 5 } } });
  await store.dispatch(getDozEdave({ patientId: 1, lang: 'th' }));
  answer(dozEdaveService.GET_FIT_POINT, { success: false });
  await store.dispatch(getDozEdave({ patientId: 1, lang: 'th' }));
  expect(user().dozEdave).toEqual({ dozedave_member: { point: 5 } });
});

test('points that come late belong to no other patient', async () => {
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 2 } }));
  store.dispatch(setDozEdave(0));
  answer(dozEdaveService.GET_FIT_POINT, { success: true, data: { dozedave_member: { point: 5 } } });
  await store.dispatch(getDozEdave({ patientId: 1, lang: 'th' }));
  expect(user().dozEdave).toBe(0);
});

test('keeps the bill and the queue number when a later request fails', async () => {
  answer(userService.GET_NAVIGATIONS, { success: true, data: { payments: [{ id: 1 }] } });
  await store.dispatch(getSmartNavigations());
  for (const failure of [{ success: false } as const, undefined]) {
    jest.mocked(userService.GET_NAVIGATIONS).mockResolvedValue(failure as never);
    await store.dispatch(getSmartNavigations());
  }
  expect(user().smartNavigation).toEqual([{ id: 1, cardKey: 'payments' }]);
  expect(user().smartNavigationNews.isMissing).toBe(true);
});

test.each<[string, ApiResult]>([
  ['fails', { success: false }],
  ['still knows the old place in the queue', { success: true, data: { doctor_queues: [{ queue_no: 'A009' }] } }],
])('a request that %s late changes nothing that has been answered since', async (_, late) => {
  let answerLate = (_: ApiResult<never>) => {};
  jest.mocked(userService.GET_NAVIGATIONS).mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const first = store.dispatch(getSmartNavigations());
  answer(userService.GET_NAVIGATIONS, { success: true, data: { doctor_queues: [{ queue_no: 'A010' }] } });
  await store.dispatch(getSmartNavigations());
  answerLate(late as ApiResult<never>);
  await first;
  expect(user()).toMatchObject({ smartNavigation: [{ queue_no: 'A010' }], smartNavigationNews: { isMissing: false } });
});

test('the reset forgets the person but neither the configuration nor the operating mode', async () => {
  answer(userService.GET_USER, { success: true, data: person });
  await store.dispatch(getUserMe());
  store.dispatch(setListConfig({ features: { csat: true } }));
  settings.is_vitaroConfig = false;
  store.dispatch(resetAllStates());
  expect(user()).toMatchObject({ user: {}, is_vitaroConfig: false });
  expect(store.getState().persisted.userPersist.userHapPin).toBeUndefined();
  expect(store.getState().rootReducer.vitals.listConfig).toEqual({ features: { csat: true } });
});

describe('the cards of the home screen', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-01-31T08:00+07:00') }));
  afterEach(() => jest.useRealTimers());

  test('come in a fixed order: invoices, the open queue, today by the hour, tomorrow', () => {
    const cards = listNavigations({
      appointments: [
        { appointment_id: 'later', appointment_date: '2024-02-02', appointment_at: '2024-02-02T09:00:00' },
        { appointment_id: 'tomorrow', appointment_date: '2024-02-01', appointment_at: '2024-02-01T09:00:00' },
      ],
      today_visits: [
        { appointment_id: 'afternoon', appointment_date: '2024-01-31', appointment_at: '2024-01-31T14:00:00' },
        { appointment_id: 'morning', appointment_date: '2024-01-31', appointment_at: '2024-01-31T09:00:00' },
      ],
      doctor_queues: [{ event: 'CLOSE' }, { event: 'NEW' }, { event: 'CALL' }],
      payments: [{ id: 'invoice' }],
    });
    expect(cards).toMatchObject([
      { cardKey: 'payments', id: 'invoice' },
      { cardKey: 'doctor_queues', event: 'CALL' },
      { cardKey: 'today_visits', appointment_id: 'morning' },
      { cardKey: 'today_visits', appointment_id: 'afternoon' },
      { cardKey: 'appointments', appointment_id: 'tomorrow' },
    ]);
    expect(cards).toHaveLength(5);
  });

  test('show the place of each person who waits, also of a friend whose record has no number yet', async () => {
    const queue = (event: string, member_id?: number) => ({ event, member_id });
    const account = { key: 'sv1', group: 'sv' as const };
    const friend = { hn: '2', account };
    const user = { patients: [{ id: 1, hn: '1', account }], others: [{ id: 2, account }] };
    const cards = listNavigations(
      {
        doctor_queues: [
          queue('NEW', 5),
          queue('CALL', 6),
          queue('NEW'),
          { hn: '1', account, event: 'SOON' },
          queue('CALL', 5),
          { ...friend, event: 'CALL' },
        ],
      },
      user,
    );
    expect(cards).toMatchObject([queue('CALL', 5), queue('CALL', 6), queue('NEW'), friend]);
    expect(cards).toHaveLength(4);

    // The person's record is asked whose number it is, until it says so.
    const named = { ...user, others: [{ id: 2, ...friend }] };
    answer(userService.GET_USER, { success: true, data: named });
    answer(userService.GET_NAVIGATIONS, { success: true, data: { doctor_queues: [{ ...friend, event: 'CALL' }] } });
    store.dispatch(setUser(user));
    for (let looks = 0; looks < 2; looks += 1) await store.dispatch(getSmartNavigations());
    expect(userService.GET_USER).toHaveBeenCalledTimes(1);
  });

  test('are false when nothing is open, and none when nothing open is due', () => {
    expect(listNavigations({ payments: [] })).toBe(false);
    expect(listNavigations({ doctor_queues: [{ event: 'CLOSE' }] })).toEqual([]);
  });
});
