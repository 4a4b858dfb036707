import { storage } from '@/platform/storage';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { LoginService } from '@/services/LoginService';
import { forgetSession } from '@/services/session';
import { runEach } from '@/utils/runEach';
import { settings } from '@/utils/settings';
import type { AppDispatch } from '../types';
import { forgetUser } from './forgetUser';

let running: Promise<void> = Promise.resolve();

/** Every sign-in and the guest's way in wait for this, or a late step would undo them. */
export const cleanedUp = (): Promise<void> => running;

const hasSession = async (): Promise<boolean> =>
  !!settings.api_token ||
  !!(await createKeychainStorage()
    .getItem(ENTRY.SESSION)
    .catch(() => null));

/** What is on the screen changes first: the server's answers may take long, and the person is already here. */
const forgetHere = (dispatch: AppDispatch): void => {
  // The way to sign in may be chosen while the rest still runs.
  const { flow } = settings;
  dispatch(forgetUser());
  settings.flow = flow;
};

/** The first two tell the server with the token that the others remove. */
const endSession = (deleteBiometricsKeys: () => Promise<unknown>): Promise<void> =>
  runEach([deleteBiometricsKeys, () => LoginService.POST_LOGOUT(), forgetSession, () => storage.clear()]);

interface CleanUp {
  dispatch: AppDispatch;
  deleteBiometricsKeys: () => Promise<unknown>;
  /** Only if somebody is signed in. */
  ifSignedIn?: boolean;
}

/**
 * Ends whatever session the device still holds, whoever's it was. The login of the previous generation of the
 * app stays: its owner may still want to move over.
 */
export const cleanUp = ({ dispatch, deleteBiometricsKeys, ifSignedIn }: CleanUp): Promise<void> => {
  delete settings.flow;
  if (!ifSignedIn) forgetHere(dispatch);
  running = running.then(async () => {
    if (ifSignedIn && !(await hasSession())) return;
    if (ifSignedIn) forgetHere(dispatch);
    await endSession(deleteBiometricsKeys);
  });
  return running;
};
