import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { settings } from '@/utils/settings';
import { setChangeSteps, setSteps } from '../appointment';
import { setMyImageStep } from '../myImage';
import { setPayment } from '../payment';
import type { AppDispatch, RootState } from '../types';
import { setCurrentDoctorProfile, setSyncHospital, setSyncID } from '../user';

/*
 * A forgotten PIN and a hospital link begin on one screen and change what later ones do. Each flow ends with
 * its last step, with a sign-in, with the session, or with its first screen, whatever closes that:
 * a mark that stayed behind would bend the next sign-in. While the flow moves forward its marks stand.
 */

export const endForgottenPin = (): void => {
  settings.forgetPin = false;
  settings.resetPinAuth = false;
};

/** A link that was begun inside the app or by a booking. */
export const endHospitalLink = (dispatch: AppDispatch): void => {
  settings.is_validate_appointment = false;
  dispatch(setSyncHospital(false));
  dispatch(setSyncID(false));
};

export const endFlows = (dispatch: AppDispatch): void => {
  endForgottenPin();
  endHospitalLink(dispatch);
};

/**
 * Takes away what the person has begun: it would bend, or go out with, whatever begins above it. The answer brings it
 * back.
 */
export const holdFlows =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): (() => void) => {
    const { appointment, myImage, payment, user } = getState().rootReducer;
    const { appointment_to_assessment, is_validate_appointment } = settings;
    endHospitalLink(dispatch);
    return () => {
      Object.assign(settings, { appointment_to_assessment, is_validate_appointment });
      dispatch(setSyncHospital(user.isSyncHospital));
      dispatch(setSyncID(user.isSyncID));
      dispatch(setSteps(appointment.steps));
      dispatch(setChangeSteps(appointment.changeSteps));
      dispatch(setCurrentDoctorProfile(user.doctorProfile));
      dispatch(setPayment(payment.paymentSteps));
      dispatch(setMyImageStep(myImage.steps));
    };
  };

const STEPS: string[] = Object.values(ROUTER_PATH.AUTH_STACK);

/** On the way to a later step, screens of the flow may go. */
const leadsOn = ({ payload }: NavigationAction): boolean =>
  !!payload && 'name' in payload && STEPS.includes(payload.name as string);

/** Runs when this screen is left for good, whatever closes it, unless the flow itself moves on. */
export const useWayOut = (leave: () => void): void => {
  const navigation = useNavigation();
  const latest = useRef(leave);
  useEffect(() => {
    latest.current = leave;
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (!leadsOn(data.action)) latest.current();
      }),
    [navigation],
  );
};
