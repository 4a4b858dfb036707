import { forgetPerson } from '@/utils/settings';
import { resetAppointmentNews } from '../appointmentNews';
import { NO_DUES, setDues } from '../dues';
import { forgetFlows } from '../flows';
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
    dispatch(setDues(NO_DUES));
    dispatch(resetAppointmentNews());
    dispatch(forgetFlows());
  };
