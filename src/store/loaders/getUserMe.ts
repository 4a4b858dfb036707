import { currentLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import type { ApiResult, User } from '@/services/types/core';
import type { QarProfile } from '@/services/types/home';
import { userService } from '@/services/userService';
import { settings } from '@/utils/settings';
import type { AppDispatch, Loader } from '../types';
import { setQarProfile, setQarUuid, setUser } from '../user';
import { setUserHasPin } from '../userPersist';
import { inOrder } from './inOrder';
import { logFailure } from './logFailure';

const loadQarProfile = async (dispatch: AppDispatch): Promise<void> => {
  try {
    const profile = await ClientTokenManager.QAR_PROFILE();
    if (!profile || profile.success === false) return;
    dispatch(setQarProfile(profile as QarProfile));
    dispatch(setQarUuid(profile as QarProfile));
  } catch (error) {
    logFailure('The sign-in service profile', error);
  }
};

const ask = inOrder();

/** Refreshes the record of the person who is signed in. Callers may name their screen; nothing depends on it. */
export const getUserMe =
  (_caller?: { params?: { screen?: string } }): Loader<ApiResult<User>> =>
  async (dispatch) => {
    const isNews = ask();
    try {
      const result: ApiResult<User> = await userService.GET_USER();
      if (result.success === true && isNews(true)) {
        const { has_pin, profile } = result.data;
        dispatch(setUser(result.data));
        dispatch(setUserHasPin(has_pin?.toString()));
        const language = profile?.preferred_language || currentLanguage();
        // A full phone must not keep anybody out.
        await storage.setItem('userPreferredLanguage', language).catch(() => undefined);
        if (settings.is_vitaroConfig === false) void loadQarProfile(dispatch);
      }
      return result;
    } catch (error) {
      logFailure('getUserMe', error);
      return { success: false };
    }
  };
