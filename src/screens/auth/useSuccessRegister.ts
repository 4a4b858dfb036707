import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useAppDispatch } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { rememberUser } from './completeSignIn';

export const useSuccessRegister = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();

  const getProfile = async () => {
    const reply = await request(() => dispatch(getUserMe()));
    if (!reply?.success) return;
    // A forgotten PIN is replaced only when the new one is saved.
    if (reply.data.has_pin && !settings.forgetPin) {
      await rememberUser(reply.data);
      navigation.reset(ROUTER_PATH.PRE_STACK);
    } else {
      settings.registerSuccess = true;
      navigation.navigate(ROUTER_PATH.AUTH_STACK.PIN_CODE, { isFirstTime: true });
    }
  };

  return { getProfile };
};
