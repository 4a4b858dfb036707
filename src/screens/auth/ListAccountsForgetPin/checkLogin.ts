import type { SocialProvider } from '@/platform/socialSignIn';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { LoginService } from '@/services/LoginService';
import type { ApiResult, User } from '@/services/types/core';
import { userService } from '@/services/userService';
import { knownUserId } from '@/store/loaders/knownUserId';
import type { Loader } from '@/store/types';
import { settings } from '@/utils/settings';

const keychain = createKeychainStorage();

/**
 * Signs in with an account at Apple or Google, if it belongs to the remembered person. A stranger's session ends
 * at once, and what this device held before is back in its place; his or her record never reaches the store.
 */
export const checkLogin =
  (provider: SocialProvider, access_token: string): Loader<ApiResult<User>> =>
  async (dispatch) => {
    const session = await keychain.getItem(ENTRY.SESSION);
    const { api_token } = settings;

    const login = await LoginService.POST_LOGIN({ provider, access_token });
    if (!login.success) return login;
    const [userId, reply] = await Promise.all([dispatch(knownUserId()), userService.GET_USER()]);
    if (reply.success && reply.data.uuid === userId) return reply;

    await LoginService.POST_LOGOUT();
    if (session) await keychain.setItem(ENTRY.SESSION, session);
    else await keychain.removeItem(ENTRY.SESSION);
    settings.api_token = api_token;
    // Without an answer nobody knows whose account it is.
    return reply.success ? { success: false, data: { error_code: 'LOGIN_OF_ANOTHER_USER' } } : { success: false };
  };
