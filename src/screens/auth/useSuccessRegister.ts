import { useRequest } from '@/hooks/useRequest';
import { enterApp } from '@/screens/shared/pin/enterApp';
import { useAppDispatch } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { useAppNavigation } from '@/utils/navigation';
import { rememberUser } from './completeSignIn';

export const useSuccessRegister = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();

  const getProfile = async () => {
    const reply = await request(() => dispatch(getUserMe()));
    if (!reply?.success) return;
    if (reply.data.has_pin) await rememberUser(reply.data);
    dispatch(enterApp(navigation, reply.data));
  };

  return { getProfile };
};
