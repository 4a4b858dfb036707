import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import type { AppDispatch } from '../types';
import { endHospitalLink } from '../hospitalLink';
import { setForgetPin } from '../signIn';

/*
 * A forgotten PIN and a hospital link begin on one screen and change what later ones do. Each flow ends with
 * its last step, with a sign-in, with the session, or with its first screen, whatever closes that:
 * a mark that stayed behind would bend the next sign-in. While the flow moves forward its marks stand.
 */

export const endFlows = (dispatch: AppDispatch): void => {
  dispatch(setForgetPin(false));
  dispatch(endHospitalLink());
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
