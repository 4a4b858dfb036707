import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { translate } from '@/lang';
import { storage } from '@/platform/storage';
import { forgetSession } from '@/services/session';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { forgetUser } from '@/store/loaders/forgetUser';
import { closeModalPinDeleteAccount } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';

/** Deletes the person's account and leaves nothing of it on the device. */
export const useDeleteAccount = () => {
  const request = useRequest();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  /** The reason may be a key: the hospitals read what the person has read. */
  return async (reason: string): Promise<void> => {
    const reply = await request(async () => {
      const answer = await userService.DELETE_USER({ reason: translate(reason) });
      // Whatever fails here, the account has gone and the way leads out.
      if (answer.success) await Promise.allSettled([forgetSession(), storage.clear()]);
      return answer;
    });
    dispatch(closeModalPinDeleteAccount());
    if (!reply?.success) return;
    dispatch(forgetUser());
    navigation.reset(ROUTER_PATH.STARTER);
  };
};
