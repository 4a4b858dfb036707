import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import type { AppDispatch } from '../types';
import { endHospitalLink } from '../hospitalLink';
import { setForgetPin } from '../signIn';

/*
 * A forgotten PIN and a hospital link begin on one screen and change what later ones do. Their marks go with
 * the last step, with a sign-in, with the session, or with the first screen, whatever closes that:
 * a mark that stayed behind would bend the next sign-in. While the person moves forward they stand.
 */

export const clearSignInMarks = (dispatch: AppDispatch): void => {
  dispatch(setForgetPin(false));
  dispatch(endHospitalLink());
};

const STEPS: string[] = Object.values(ROUTER_PATH.AUTH_STACK);

/** On the way to a later step, earlier screens may go. */
const leadsOn = ({ payload }: NavigationAction): boolean =>
  !!payload && 'name' in payload && STEPS.includes(payload.name as string);

/** Runs when this screen is left for good, whatever closes it, unless the person moves on to a later step. */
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
