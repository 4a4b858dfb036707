import { ROUTER_PATH } from '@/constants/routerPath';
import type { User } from '@/services/types/core';
import { setRegisterSuccess, signInState } from '@/store/signIn';
import type { AppDispatch, RootState } from '@/store/types';
import type { AppNavigation } from '@/utils/navigation';

/**
 * The last step of every sign-in and registration. Whoever has no PIN sets one first: the health records and the
 * account ask for it, and would call every entry wrong. A forgotten PIN counts as none until the new one is saved.
 */
export const enterApp =
  (navigation: AppNavigation, { has_pin }: Partial<User>, way: 'navigate' | 'replace' = 'navigate') =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    if (has_pin === true && !signInState(getState()).forgetPin) {
      // Nothing stays beneath: a step back from the app would end the session that has just begun.
      navigation.reset(ROUTER_PATH.PRE_STACK);
    } else {
      dispatch(setRegisterSuccess(true));
      navigation[way](ROUTER_PATH.AUTH_STACK.PIN_CODE, { isFirstTime: true });
    }
  };
