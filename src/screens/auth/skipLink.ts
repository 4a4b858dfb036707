import { ROUTER_PATH } from '@/constants/routerPath';
import { enterApp } from '@/screens/shared/pin/enterApp';
import { endHospitalLink, linkState } from '@/store/hospitalLink';
import type { AppDispatch, RootState } from '@/store/types';
import { userState } from '@/store/user';
import type { AppNavigation } from '@/utils/navigation';
import type { Identity } from './params';

const { AUTH_STACK, PRE_STACK } = ROUTER_PATH;

/**
 * On without a hospital's record. Whoever has a name and a PIN has signed up before, and isn't to do so again, unless
 * the birth date is missing: the phone remembers nobody without it.
 */
export const skipLink =
  (navigation: AppNavigation, identity: Identity) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { user } = userState(getState());
    const { isSyncHospital } = linkState(getState());
    const { firstname, lastname, birth_date } = user.profile ?? {};
    const isRegistered = user.has_pin === true && !!(firstname || lastname) && !!birth_date;

    if (!isSyncHospital && (identity.isFormSent || !isRegistered)) {
      // That screen also remembers whoever lacked the birth date until now.
      if (identity.isFormSent) navigation.navigate(AUTH_STACK.SUCCESS_REGISTER);
      else navigation.navigate(AUTH_STACK.FORM_REGISTER, { ...identity, valueUser: user });
      return;
    }
    dispatch(endHospitalLink());
    if (isSyncHospital) navigation.reset(PRE_STACK);
    else dispatch(enterApp(navigation, user));
  };
