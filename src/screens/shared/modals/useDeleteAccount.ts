import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { translate } from '@/lang';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { logout } from '@/store/loaders/logout';
import { closeModalPinDeleteAccount } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';

/** Deletes the person's account and leaves nothing of it on the device. */
export const useDeleteAccount = () => {
  const request = useRequest();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  /** The reason may be a key: the hospitals read what the person has read. */
  return async (reason: string): Promise<void> => {
    const reply = await request(() => userService.DELETE_USER({ reason: translate(reason) }));
    dispatch(closeModalPinDeleteAccount());
    if (!reply?.success) return;
    void dispatch(logout());
    navigation.reset(ROUTER_PATH.STARTER);
  };
};
