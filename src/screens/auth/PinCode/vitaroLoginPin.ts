import { countPin } from '@/screens/shared/pin/checkPin';
import { isPinRefused } from '@/screens/shared/pin/isPinRefused';
import { pinProof } from '@/screens/shared/pin/pinProof';
import { consentService } from '@/services/consentService';
import { LoginService } from '@/services/LoginService';
import type { ApiFailure, User } from '@/services/types/core';
import type { LoginBody } from '@/services/types/signIn';
import { readyForSignIn } from '@/store/loaders/logout';
import { clearSignInMarks } from '@/store/loaders/signInMarks';
import { getUserMe } from '@/store/loaders/getUserMe';
import type { Loader } from '@/store/types';
import { isOutdated } from '@/utils/nounce';
import { isTermAccepted, rememberUser } from '../completeSignIn';

type PinLogin = { success: true; user: User; isAccepted: boolean } | (ApiFailure & { isRefused?: boolean });

/** The sign-in with a PIN or a biometric signature. `isRefused` when it was the wrong one. */
export const vitaroLoginPin =
  (body: LoginBody): Loader<PinLogin> =>
  async (dispatch) => {
    await readyForSignIn();
    const ask = () => LoginService.POST_LOGIN(body);
    const login = await (body.provider === 'pin' ? dispatch(countPin(ask)) : ask());
    if (!login.success) {
      const isJudged = body.provider !== 'rsa' || !isOutdated(body.nounce);
      return { ...login, isRefused: isJudged && isPinRefused(login) };
    }
    pinProof().isGiven = body.provider === 'pin';
    const [reply, terms] = await Promise.all([dispatch(getUserMe()), consentService.GET_CONSENTS('term')]);
    if (!reply.success) return reply;
    clearSignInMarks(dispatch);
    await rememberUser(reply.data);
    return { success: true, user: reply.data, isAccepted: isTermAccepted(terms) };
  };
