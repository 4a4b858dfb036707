import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { settings } from '@/utils/settings';
import type { AppDispatch } from '../types';
import { setSyncHospital, setSyncID } from '../user';

/*
 * A forgotten PIN and a hospital link begin on one screen and change what later ones do. Each flow ends with
 * its last step, with a sign-in, with the session, or when the person leaves its first screen by a way back:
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

const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Runs when the person leaves this screen by any way back: the arrow, a swipe or the system's button. */
export const useWayBack = (leave: () => void): void => {
  const navigation = useNavigation();
  const latest = useRef(leave);
  useEffect(() => {
    latest.current = leave;
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (WAYS_BACK.includes(data.action.type)) latest.current();
      }),
    [navigation],
  );
};
