import type { ApiFailure, ApiResult } from '@/services/types/core';
import { persistor } from '@/store';
import { knownUserId } from '@/store/loaders/knownUserId';
import type { Loader } from '@/store/types';
import { getWrongPins, isPinSpent, setWrongPins } from '@/store/userPersist';
import { Event } from '@/utils/Event';
import { within } from '@/utils/within';
import { askForSession } from './askForSession';
import { isPinRefused } from './isPinRefused';
import { spentPin } from './spentPin';
import type { Tell } from './usePinPad';
import { READ_MESSAGE_MS } from './readMessage';

/** So long the app may be closed on a check that gets no answer, and the try still counts. */
const PATIENCE_MS = 3000;

const SPENT: ApiFailure = { success: false, status: 401 };

/**
 * Counts a try before it is answered, and takes it back if it was none: whoever closes the app in time has no more tries
 * than anybody else. Where no answer comes, people close the app too, and must not lose their sign-in by that.
 */
export const countPin =
  (ask: () => Promise<ApiResult>): Loader<ApiResult> =>
  async (dispatch, getState) => {
    const add = async (tries: number) => {
      dispatch(setWrongPins(Math.max(0, getWrongPins(getState()) + tries)));
      await persistor.flush();
    };
    // The session is about to end.
    if (isPinSpent(getState())) return SPENT;
    await add(1);
    const asked = ask();
    const isCounted = !!(await within(PATIENCE_MS, asked));
    if (!isCounted) await add(-1);
    const reply = await asked;
    if (reply.success) {
      dispatch(setWrongPins(0));
      return reply;
    }
    if (isPinRefused(reply) !== isCounted) await add(isCounted ? -1 : 1);
    if (isPinSpent(getState())) spentPin.set(await dispatch(knownUserId()));
    return reply;
  };

/** Asks whoever is signed in for the PIN once more. The third wrong one ends the session, as it does at the start. */
export const checkPin =
  (ask: () => Promise<ApiResult>, tell: Tell, wrong = 'login.invalidPIN'): Loader<ApiResult> =>
  async (dispatch, getState) => {
    const reply = await dispatch(countPin(ask));
    if (reply.success) return reply;
    askForSession(reply);
    // Without an answer nobody knows whether the PIN was right.
    if (!isPinRefused(reply)) tell('common.error.exception');
    else if (!isPinSpent(getState())) tell(wrong);
    else {
      tell('app.signIn.threeWrongPins');
      setTimeout(() => Event.emit('FORCE_LOGOUT'), READ_MESSAGE_MS);
    }
    return reply;
  };
