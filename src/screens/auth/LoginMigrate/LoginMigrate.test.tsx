import { act } from '@testing-library/react-native';
import { changeLanguage, currentLanguage } from '@/lang';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { consentService } from '@/services/consentService';
import * as servers from '@/services/endAtServers';
import { LoginService } from '@/services/LoginService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import type { ApiResult, ConsentRecord, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setUser, userState } from '@/store/user';
import { getPersisrUser } from '@/store/userPersist';
import { moves, renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useLoginMigrate } from './useLoginMigrate';

const somsri: User = {
  uuid: 'somsri',
  has_pin: true,
  profile: { birth_date: '1980-02-01', preferred_language: 'en' },
  patients: [{ id: 7 }],
};

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
const state = () => ({
  user: userState(store.getState()).user.uuid,
  patient: getPersisrUser(store.getState()).current_patient_id,
  token: settings.api_token,
});

const open = (login: ApiResult, user: ApiResult<User> = { success: true, data: somsri }) => {
  jest.spyOn(LoginService, 'POST_LOGIN').mockImplementation(async () => {
    if (login.success) settings.api_token = 'new';
    return login;
  });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue(user);
  return renderScreenHook(useLoginMigrate);
};

const OK: ApiResult = { success: true, data: {} };

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // The server takes its time to end the session of whoever was here before.
  jest.spyOn(servers, 'endAtServers').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return true;
  });
  await secureStore.setItem(
    'com.vitaro.approot',
    JSON.stringify({ pincodeReducer: JSON.stringify({ pinData: { token: 'previous' } }) }),
  );
  settings.api_token = 'old';
  store.dispatch(setUser({ uuid: 'somchai', profile: { preferred_language: 'th' } }));
  jest.useFakeTimers();
});
afterEach(async () => {
  await pass(6000);
  jest.useRealTimers();
});

test('signs in with the login of the previous app, after the last session has ended', async () => {
  const { result } = open(OK);
  await pass(2900);
  expect(LoginService.POST_LOGIN).not.toHaveBeenCalled();

  await pass(3000);
  expect(LoginService.POST_LOGIN).toHaveBeenCalledWith({ provider: 'vt2', token: 'previous' });
  expect(result.current).toMatchObject({ isWaiting: false, isMigrated: true });
  expect(state()).toEqual({ user: 'somsri', patient: 7, token: 'new' });
  expect(await storage.getItem('user_uuid')).toBe('somsri');
  expect(await OlderGenerationSession.token()).toBe('');
});

test.each<[string, Parameters<typeof open>]>([
  ['a refused login', [{ success: false, status: 401 }]],
  ['a record that cannot be loaded', [OK, { success: false, status: 500 }]],
])('%s leaves the login for another time and offers the usual sign-in', async (_, replies) => {
  const { result } = open(...replies);
  await pass(6000);
  expect(result.current).toMatchObject({ isWaiting: false, isMigrated: false });
  expect(modalError(store.getState()).isOpen).toBe(false);
  expect(await OlderGenerationSession.token()).toBe('previous');
});

test('without such a login the usual sign-in opens at once', async () => {
  await OlderGenerationSession.remove();
  const { result } = open(OK);
  await pass(10);
  expect(moves).toEqual([['navigate', 'Login']]);
  expect(result.current.isWaiting).toBe(true);
});

test('a language chosen on the welcome is the one of the profile from then on', async () => {
  await changeLanguage('th');
  const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE').mockResolvedValue({ success: true, data: {} });
  const { result } = open(OK);
  await pass(10);
  act(() => result.current.chooseLanguage(true));
  expect([currentLanguage(), update.mock.calls]).toEqual(['en', []]);

  await pass(6000);
  await act(async () => result.current.chooseLanguage(false));
  expect([currentLanguage(), update.mock.calls]).toEqual(['th', [[{ preferred_language: 'th' }]]]);
});

test.each([
  ['accepted', true, ['PinCode', { isFirstTime: true }]],
  ['unread', false, ['ConSent', { inputEmailPhone: '' }]],
])('with the terms %s the welcome leads on', async (_, success, opened) => {
  const terms: ConsentRecord = {
    key: 'term',
    document: { consented_at: '2025-01-01' },
    codes: [{ code: '1', is_approved: true }],
  };
  jest
    .spyOn(consentService, 'GET_CONSENTS')
    .mockResolvedValue(success ? { success: true, data: terms } : { success: false });
  const { result } = open(OK);
  await pass(6000);
  await act(async () => result.current.handlePathVt2());
  expect(moves).toEqual([['navigate', ...opened]]);
});
