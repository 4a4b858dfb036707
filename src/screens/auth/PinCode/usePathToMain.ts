import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import { useAppDispatch } from '@/store';
import { endForgottenPin } from '@/store/loaders/flow';
import { getUserMe } from '@/store/loaders/getUserMe';
import { openModalLogoutAllDevices } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';

/** From a saved PIN into the app. */
export const usePathToMain = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();

  const openMain = () => navigation.reset(ROUTER_PATH.PRE_STACK);

  const goToMain = async () => {
    // The app also opens with what the store holds already.
    await request(() => dispatch(getUserMe()), { silent: true });
    const wasForgotten = settings.forgetPin;
    endForgottenPin();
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
