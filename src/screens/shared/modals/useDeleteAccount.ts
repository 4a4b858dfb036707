import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { translate } from '@/lang';
import { doOnce } from '@/services/doOnce';
import type { ApiResult, Id } from '@/services/types/core';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { knownUserId } from '@/store/loaders/knownUserId';
import { logout } from '@/store/loaders/logout';
import { closeModalPinDeleteAccount } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';

/** Whoever is gone is unknown or not active any more. A look that finds no way to the servers tells nothing. */
const isUserGone = (userId: Id) => async (): Promise<ApiResult<true | undefined>> => {
  const known = await userService.GET_USER_UUID(userId);
  const isUnknown = !known.success && known.status === 404 && !!known.data?.error_code;
  if (!known.success && !isUnknown) return known;
  return { success: true, data: isUnknown || (known.success && known.data.is_active === false) || undefined };
};

/** Deletes the person's account and leaves nothing of it on the device. */
export const useDeleteAccount = () => {
  const request = useRequest();
  const dispatch = useAppDispatch();
  // Whatever the person has opened meanwhile: the session is over.
  const navigation = useAppNavigation({ fromBeneath: true });

  /** The reason may be a key: the hospitals read what the person has read. */
  return async (reason: string): Promise<void> => {
    const deleteUser = async () => {
      const userId = (await dispatch(knownUserId())) ?? '';
      return doOnce<unknown>({
        of: ['user', userId, 'deleted'],
        send: () => userService.DELETE_USER({ reason: translate(reason) }),
        look: isUserGone(userId),
      });
    };
    const reply = await request(deleteUser, { unsure: 'app.unsure.accountDeleted' });
    dispatch(closeModalPinDeleteAccount());
    if (!reply?.success) return;
    void dispatch(logout());
    navigation.reset(ROUTER_PATH.STARTER);
  };
};
