import { settings } from '@/utils/settings';
import { resetAllModal } from '../modal';
import type { AppDispatch } from '../types';
import { resetUser, setIsVitaroConfig } from '../user';
import { resetCurrentHospital } from '../userHospitals';
import { resetUserPersist } from '../userPersist';

/** Empties the slices that belong to a session. Flows begun and the server's configuration stay. */
export const resetAllStates =
  () =>
  (dispatch: AppDispatch): void => {
    dispatch(resetUser());
    dispatch(resetUserPersist());
    dispatch(resetAllModal());
    dispatch(resetCurrentHospital());
    dispatch(setIsVitaroConfig(settings.is_vitaroConfig ?? true));
  };
