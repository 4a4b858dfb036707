import { LANGUAGE } from '@/constants/languages';
import { changeLanguage } from '@/lang';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { LoginService } from '@/services/LoginService';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { forgetSession } from '@/services/session';
import { forgetUser } from '@/store/loaders/forgetUser';
import type { AppDispatch } from '@/store/types';
import { runEach } from '@/utils/runEach';
import { settings } from '@/utils/settings';

/** Ends the session and forgets the person. What a failed step left behind, the next person would find. */
export const logout = (dispatch: AppDispatch, deleteBiometricsKeys: () => Promise<unknown>): Promise<void> =>
  runEach([
    // First, while the server still knows whose keys they are.
    deleteBiometricsKeys,
    () => (settings.is_vitaroConfig ? LoginService.POST_LOGOUT() : ClientTokenManager.LOGOUT()),
    forgetSession,
    () => storage.clear(),
    push.dismissAll,
    () => changeLanguage(LANGUAGE.TH),
    () => dispatch(forgetUser()),
  ]);
