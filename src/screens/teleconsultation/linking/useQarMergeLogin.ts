import { useEffect, useMemo, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { showAlert } from '@/platform/alert';
import { doOnce, isSo } from '@/services/doOnce';
import { LoginService } from '@/services/LoginService';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { type Choices, firstChoices, selectionsOf, shownGroups, transformApiResponseByUser } from './mergeLogins';

export const useQarMergeLogin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { user, qarUser } = useAppSelector(userState);
  // The method of this sign-in; a change while the page is open must not move the groups.
  const [currentProvider] = useState(() => qarUser.qarUserProfile.logins?.[0]?.provider ?? 'email');
  const groups = useMemo(
    () => shownGroups(transformApiResponseByUser(qarUser.qarGetMerge, currentProvider), currentProvider),
    [qarUser.qarGetMerge, currentProvider],
  );
  const [choices, setChoices] = useState<Choices>(() => firstChoices(groups));
  const [linked, setLinked] = useState<Choices>({});

  useEffect(() => {
    void request(() => userService.GET_MY_LOGINS(), { silent: true }).then((reply) => {
      if (!reply?.success) return;
      setLinked(Object.fromEntries((reply.data ?? []).map(({ provider, provider_id }) => [provider, provider_id])));
    });
  }, [request]);

  const merge = async () => {
    const reply = await doOnce<unknown>({
      of: ['logins', 'merged'],
      send: () => LoginService.POST_MERGE(selectionsOf(groups, choices)),
      look: isSo(LoginService.GET_MERGE, (left) => groups.length > 0 && !left.length),
    });
    // The hospitals of the other account are the person's own from now on.
    if (reply.success) await dispatch(getUserMe());
    return reply;
  };

  const postMerge = async () => {
    const reply = await request(merge, { silent: true, unsure: 'app.unsure.merged' });
    if (!reply) return;
    if (reply.success) {
      // Nothing stays beneath: the accounts can be merged only once.
      navigation.reset('AccountSyncProgress', { step: 1 });
      return;
    }
    // The separate accounts still work, so the person goes on to the app.
    navigation.reset(ROUTER_PATH.PRE_STACK);
    showAlert('Account Merge Failed', '');
  };

  return {
    user,
    currentProvider,
    groups,
    choices,
    choose: (provider: string, id: string | null | undefined) =>
      setChoices((before) => ({ ...before, [provider]: id })),
    linked,
    postMerge,
    /** The separate accounts go on working. */
    later: () => navigation.reset(ROUTER_PATH.PRE_STACK),
  };
};
