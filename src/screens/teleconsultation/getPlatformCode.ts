import { ClientTokenManager } from '@/services/ClientTokenManager';
import type { AppDispatch } from '@/store/types';
import { setOmbrixUser } from '@/store/user';

/** The code of the central sign-in service that lets the person into the teleconsultation platform and its portal. */
export const getPlatformCode = async (dispatch: AppDispatch): Promise<string | undefined> => {
  const answer = await ClientTokenManager.GENERATE_AUTH_SERVICE({ scope: 'profile' }, undefined, 'ombrix');
  const authCode = answer && 'code' in answer ? answer.code : undefined;
  if (authCode) dispatch(setOmbrixUser({ authCode }));
  return authCode;
};
