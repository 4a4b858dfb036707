import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import { useAppDispatch } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { openModalLogoutAllDevices } from '@/store/modal';
import { setForgetPin, signInState } from '@/store/signIn';
import type { RootState } from '@/store/types';
import { useAppNavigation } from '@/utils/navigation';

/** From a saved PIN into the app. */
export const usePathToMain = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const request = useRequest();

  const openMain = () => navigation.reset(ROUTER_PATH.PRE_STACK);

  const goToMain = async () => {
    // The app also opens with what the store holds already.
    await request(() => dispatch(getUserMe()), { silent: true });
    const wasForgotten = signInState(getState()).forgetPin;
    dispatch(setForgetPin(false));
    // Whoever else knew the old PIN may still be signed in somewhere.
    if (wasForgotten) dispatch(openModalLogoutAllDevices());
    else openMain();
  };

  const handlePathToMain = async () => {
    if (await OlderGenerationSession.token()) navigation.navigate(ROUTER_PATH.AUTH_STACK.CONNECT_PHONE_VT2);
    else await goToMain();
  };

  return { handlePathToMain, openMain };
};
