import { changeLanguage, currentLanguage } from '@/lang';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { LoginService } from '@/services/LoginService';
import * as session from '@/services/session';
import { store } from '@/store';
import { setSteps } from '@/store/appointment';
import { setPayment } from '@/store/payment';
import { setUser } from '@/store/user';
import { setListConfig } from '@/store/vitals';
import { settings } from '@/utils/settings';
import { logout } from './logout';

const deleteKeys = jest.fn(async () => undefined as unknown);

const signIn = async () => {
  await storage.setItem('user_uuid', 'somsri');
  await secureStore.setItem('vt_token', 'token');
  await changeLanguage('en');
  Object.assign(settings, { is_vitaroConfig: true, api_token: 'token', my_health_verified: 'now', forgetPin: true });
  store.dispatch(setUser({ uuid: 'somsri' }));
  store.dispatch(setSteps({ item_4: 'SELFPAY' }));
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false }));
  store.dispatch(setListConfig({ features: { csat: true } }));
};

/** What another person would find on the phone. */
const remains = async () => ({
  stored: await storage.getItem('user_uuid'),
  token: await secureStore.getItem('vt_token'),
  language: currentLanguage(),
  settings: [settings.api_token, settings.my_health_verified, settings.forgetPin],
  user: store.getState().rootReducer.user.user,
  booking: store.getState().rootReducer.appointment.steps.item_4,
  payment: store.getState().rootReducer.payment.paymentSteps.step_1,
});

const NOTHING = {
  stored: null,
  token: null,
  language: 'th',
  settings: [undefined, undefined, undefined],
  user: {},
  booking: '',
  payment: false,
};

const fails = async () => {
  throw new Error('refused');
};

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(LoginService, 'POST_LOGOUT').mockResolvedValue({ success: true, data: {} });
  await signIn();
});

it('leaves nothing of the person, but keeps what the server says of the app', async () => {
  await logout(store.dispatch, deleteKeys);
  expect(await remains()).toEqual(NOTHING);
  expect(store.getState().rootReducer.vitals.listConfig).toEqual({ features: { csat: true } });
});

it('removes the biometric keys while the session still stands', async () => {
  let token: string | null = null;
  deleteKeys.mockImplementationOnce(async () => {
    token = await secureStore.getItem('vt_token');
  });
  await logout(store.dispatch, deleteKeys);
  expect(token).toBe('token');
});

it('goes on when the keys and the server refuse', async () => {
  deleteKeys.mockImplementationOnce(fails);
  jest.spyOn(LoginService, 'POST_LOGOUT').mockImplementation(fails);
  await logout(store.dispatch, deleteKeys);
  expect(await remains()).toEqual(NOTHING);
});

it.each([
  ['secure store', () => jest.spyOn(session, 'forgetSession').mockImplementation(fails), { token: 'token' }],
  ['key-value store', () => jest.spyOn(storage, 'clear').mockImplementation(fails), { stored: 'somsri' }],
])('still forgets everything else when the %s fails', async (_, breakIt, left) => {
  breakIt();
  await logout(store.dispatch, deleteKeys);
  expect(await remains()).toEqual({ ...NOTHING, ...left });
});

it('ends the session at the central sign-in service in the telemedicine build', async () => {
  settings.is_vitaroConfig = false;
  const central = jest.spyOn(ClientTokenManager, 'LOGOUT').mockResolvedValue(true);
  await logout(store.dispatch, deleteKeys);
  expect(central).toHaveBeenCalledTimes(1);
  expect(LoginService.POST_LOGOUT).not.toHaveBeenCalled();
});
