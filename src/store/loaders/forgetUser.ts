import { forgetPerson } from '@/utils/settings';
import { resetAllAppointmentStep } from '../appointment';
import { resetCallingStep } from '../callSteps';
import { resetImageStep } from '../myImage';
import { resetPayment } from '../payment';
import type { AppDispatch } from '../types';
import { NO_VISIT, setVisit } from '../visit';
import { resetAllStates } from './resetAllStates';

/** Forgets whoever used the app, with all that he or she had begun. The server's configuration stays. */
export const forgetUser =
  () =>
  (dispatch: AppDispatch): void => {
    forgetPerson();
    dispatch(resetAllStates());
    dispatch(setVisit(NO_VISIT));
    for (const reset of [resetAllAppointmentStep, resetImageStep, resetPayment, resetCallingStep]) dispatch(reset());
  };
