import { storage } from '@/platform/storage';
import type { Loader } from '../types';
import { userState } from '../user';

/** Whose PIN it is. This device remembers nobody without a birth date, but whoever is signed in has a record. */
export const knownUserId = (): Loader<string | null> => async (_dispatch, getState) =>
  userState(getState()).user.uuid || storage.getItem('user_uuid');
