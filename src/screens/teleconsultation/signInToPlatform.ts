import { enterPlatform } from '@/services/platformClient';
import type { AppDispatch } from '@/store/types';
import { getPlatformCode } from './getPlatformCode';

/** Signs the person in to the teleconsultation platform, with a code of the central sign-in service. */
export const signInToPlatform = async (dispatch: AppDispatch): Promise<boolean> =>
  enterPlatform(await getPlatformCode(dispatch));
