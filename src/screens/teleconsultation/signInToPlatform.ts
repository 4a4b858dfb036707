import { ClientTokenManager } from '@/services/ClientTokenManager';
import { ombrixService } from '@/services/ombrixService';
import type { AppDispatch } from '@/store/types';
import { getPlatformCode } from './getPlatformCode';

/** The hospitals of the teleconsultation platform. */
export const GROUP = 'sbg';

/** Signs the person in to the teleconsultation platform, with a code of the central sign-in service. */
export const signInToPlatform = async (dispatch: AppDispatch): Promise<boolean> => {
  const code = await getPlatformCode(dispatch);
  const login = await ombrixService.POST_ACCOUNT_LOGIN(GROUP, { provider: 'QAR_SSO', code });
  if (!login.success || !login.token) return false;
  await ClientTokenManager.setQAR_Ombrix_Token(login.token);
  return true;
};
