import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { isUnclear } from '@/services/isRefusal';
import { LoginService } from '@/services/LoginService';
import type { ApiResult, User } from '@/services/types/core';
import type { LoginBody } from '@/services/types/signIn';
import { userService } from '@/services/userService';
import { knownUserId } from '@/store/loaders/knownUserId';
import type { Loader } from '@/store/types';
import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';

const keychain = createKeychainStorage();

const OF_ANOTHER = 'LOGIN_OF_ANOTHER_USER';

export const OWNER_ERRORS = { [OF_ANOTHER]: 'app.signIn.ofAnother' };

/** A code has served by now: a single bad answer must not cost the person another one. */
const loadUser = async (): Promise<ApiResult<User>> => {
  const reply = await userService.GET_USER();
  return isUnclear(reply) ? userService.GET_USER() : reply;
};

/**
 * Signs in with a login that proves whose PIN is forgotten, if it belongs to the remembered person. Two people may share
 * a phone number: a stranger's session ends at once, and what this device held before is back in its place; his or her
 * record never reaches the store.
 */
export const checkLogin =
  (body: LoginBody): Loader<ApiResult<User>> =>
  async (dispatch) => {
    const session = await keychain.getItem(ENTRY.SESSION);
    const { api_token } = settings;

    const login = await LoginService.POST_LOGIN(body);
    if (!login.success) return login;
    const [userId, reply] = await Promise.all([dispatch(knownUserId()), loadUser()]);
    if (reply.success && reply.data.uuid === userId) return reply;

    await LoginService.POST_LOGOUT();
    if (session) await keychain.setItem(ENTRY.SESSION, session);
    else await keychain.removeItem(ENTRY.SESSION);
    settings.api_token = api_token;
    // The stranger's logout has ended the messages too.
    if (api_token) Event.emit('SUBSCRIBE_MESSAGING', {});
    // Without an answer nobody knows whose account it is.
    return reply.success ? { success: false, data: { error_code: OF_ANOTHER } } : { success: false };
  };
