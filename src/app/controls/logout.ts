import { LANGUAGE } from '@/constants/languages';
import { changeLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { LoginService } from '@/services/LoginService';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { forgetSession } from '@/services/session';
import { resetAllAppointmentStep } from '@/store/appointment';
import { resetCallingStep } from '@/store/callSteps';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { resetImageStep } from '@/store/myImage';
import { resetPayment } from '@/store/payment';
import type { AppDispatch } from '@/store/types';
import { forgetPerson, settings } from '@/utils/settings';

/**
 * Ends the session and forgets the person. Each step stands alone: whatever fails, the others still run,
 * or the next person on this phone would find what a failed step left behind.
 */
export const logout = async (dispatch: AppDispatch, deleteBiometricsKeys: () => Promise<unknown>): Promise<void> => {
  const steps: (() => unknown)[] = [
    // First, while the server still knows whose keys they are.
    deleteBiometricsKeys,
    () => (settings.is_vitaroConfig ? LoginService.POST_LOGOUT() : ClientTokenManager.LOGOUT()),
    forgetSession,
    () => storage.clear(),
    forgetPerson,
    () => changeLanguage(LANGUAGE.TH),
    () => dispatch(resetAllStates()),
    () => {
      dispatch(resetAllAppointmentStep());
      dispatch(resetImageStep());
      dispatch(resetPayment());
      dispatch(resetCallingStep());
    },
  ];
  for (const step of steps) {
    try {
      await step();
    } catch {
      console.warn('A step of the logout failed; the others go on.');
    }
  }
};
