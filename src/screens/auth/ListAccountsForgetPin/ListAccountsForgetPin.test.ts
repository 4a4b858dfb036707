import { storage } from '@/platform/storage';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { isRefusal } from '@/services/isRefusal';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';
import { checkLogin } from './checkLogin';
import { mapPositionList } from './loginRows';

const keychain = createKeychainStorage();

test.each([
  ['the remembered person', 'somsri', true, 'new', 0],
  ['a stranger', 'somchai', false, 'earlier', 1],
])('the account of %s', async (_, uuid, success, session, logouts) => {
  await storage.setItem('user_uuid', 'somsri');
  await keychain.setItem(ENTRY.SESSION, 'earlier');
  settings.api_token = 'earlier';
  jest.spyOn(LoginService, 'POST_LOGIN').mockImplementation(async () => {
    await keychain.setItem(ENTRY.SESSION, 'new');
    settings.api_token = 'new';
    return { success: true, data: {} };
  });
  jest.spyOn(userService, 'GET_USER').mockResolvedValue({ success: true, data: { uuid } });
  const logout = jest.spyOn(LoginService, 'POST_LOGOUT').mockResolvedValue({ success: true, data: {} });
  logout.mockClear();
  // The stranger's logout ends it.
  const listen = jest.fn();
  Event.on('SUBSCRIBE_MESSAGING', listen);

  const reply = await store.dispatch(checkLogin({ provider: 'google', access_token: 'token' }));
  // Else it would be told as an answer that is missing, and the person would try the same account again.
  expect([reply.success, isRefusal(reply)]).toEqual([success, !success]);
  expect([await keychain.getItem(ENTRY.SESSION), settings.api_token]).toEqual([session, session]);
  Event.off('SUBSCRIBE_MESSAGING', listen);
  expect([logout, listen].map(({ mock }) => mock.calls.length)).toEqual([logouts, logouts]);
});

test('offers each way to prove oneself once, in one order, and Apple only where it works', () => {
  const logins = [
    { provider: 'apple' },
    { provider: 'line' },
    { provider: 'mobile_no', masked_mobile_no: { masked: '08x-678' } },
    { provider: 'mobile_no', masked_mobile_no: { masked: '09x-999' } },
  ];
  const rows = (hasApple: boolean) =>
    mapPositionList(logins, hasApple).map(({ provider, contact }) => [provider, contact]);
  expect(rows(true)).toEqual([
    ['mobile_no', '08x-678'],
    ['apple', undefined],
  ]);
  expect(rows(false)).toEqual([['mobile_no', '08x-678']]);
});
