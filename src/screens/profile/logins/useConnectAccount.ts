/*
 * Keeps the list of logins and guards every change to it. The list is loaded whenever the screen
 * gains focus; the rows are derived from it on each render. A press passes the PIN first, and a
 * removal must also leave at least one login. Social accounts are changed here, followed by a new
 * list, while contacts are handed to other screens.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useSocialAccount } from '@/hooks/useSocialAccount';
import { type SocialProvider, socialSignIn } from '@/platform/socialSignIn';
import type { ApiResult } from '@/services/types/core';
import type { LoginMethod } from '@/services/types/signIn';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalDisConnectAccount } from '@/store/modal';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type ContactRow, contactRows, type SocialRow, socialRows } from './loginRows';

const { ACCOUNT_SETTING } = ROUTER_PATH.MYPROFILE_STACK;

const ERRORS = { PROVIDER_DUPLICATE: 'myProfile.changeAccountConnectedFail' };

export const useConnectAccount = () => {
  const { refresh, fromVt2 } = useParams<'ConnectAccount'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const chooseAccount = useSocialAccount();
  // Whoever may add a login of his own has the account for good.
  const askFirst = usePinFirst();
  const { features } = useAppSelector(listConfig);
  const [logins, setLogins] = useState<LoginMethod[]>();
  const [hasFailed, setFailed] = useState(false);
  // A ref and not state, so `load` can read it without depending on it. As a dependency it would
  // give `load` a new identity after the first success and make the effect load again.
  const isLoaded = useRef(false);

  const load = useCallback(
    () =>
      // Where there is no list yet, its place tells the failure.
      request(() => userService.GET_MY_LOGINS(), { silent: !isLoaded.current }).then((reply) => {
        // No reply leaves both the list and the failure flag as they were.
        if (!reply) return;
        setFailed(!reply.success);
        if (!reply.success) return;
        isLoaded.current = true;
        // A reply without data counts as an empty list, which is loaded, unlike undefined.
        setLogins(reply.data ?? []);
      }),
    [request],
  );

  // Other screens link and unlink too.
  const isFocused = useIsFocused();
  useEffect(() => {
    // Losing focus also runs the effect but loads nothing; coming back does. A changed `refresh`
    // loads again while the screen is in focus.
    if (isFocused) void load();
  }, [isFocused, refresh, load]);

  /** The new list belongs to the change: before it is known, nobody may take away what could be the last login. */
  const change = async (send: () => Promise<ApiResult>, expected: LoginMethod[], unsure: string) => {
    // The change and the new list share one `request`, so the list is not updated between the two.
    const reply = await request(
      async () => {
        const answer = await send();
        // A refused change returns as it is, which lets `ERRORS` find its text and leaves the list
        // alone.
        if (!answer.success) return answer;
        const list = await userService.GET_MY_LOGINS();
        // If the new list fails or has no data, the expected one stands in, so the count of logins
        // still follows the change. An empty list from the server is truthy and is kept.
        return { success: true as const, list: (list.success && list.data) || expected };
      },
      { errors: ERRORS, unsure },
    );
    if (reply && 'list' in reply) setLogins(reply.list);
  };

  // Before the first load this is empty, so a removal is blocked just as for the last login.
  const known = logins ?? [];

  /** Whoever takes away the last login is locked out. */
  const ifNotLast = (remove: () => unknown) => {
    // The count includes logins that have no row: a phone number and an unlisted login make two,
    // so one may go.
    if (known.length > 1) askFirst(remove);
    else dispatch(openModalDisConnectAccount());
  };

  const link = async (provider: SocialProvider) => {
    const account = await chooseAccount(provider);
    // Without a chosen account nothing is sent and the list stays.
    if (!account) return;
    await change(
      () => userService.PUT_MY_LOGINS(provider, { access_token: account.token }),
      [...known, { provider }],
      'app.unsure.linked',
    );
  };

  // The expected list drops every login of this provider, not just the first.
  const unlink = (provider: SocialProvider) =>
    change(
      () => userService.DELETE_MY_LOGINS(provider),
      known.filter((login) => login.provider !== provider),
      'app.unsure.unlinked',
    );

  return {
    fromVt2: !!fromVt2,
    isLoaded: !!logins,
    hasFailed,
    load,
    contacts: contactRows(known),
    accounts: socialRows(known, socialSignIn.providers).filter(
      ({ key }) => key !== 'google' || features?.google_signin !== false,
    ),
    // The action is wrapped in a function, so it runs only after the PIN.
    pressAccount: ({ key, isConnect }: SocialRow) => {
      if (isConnect) ifNotLast(() => unlink(key));
      else askFirst(() => link(key));
    },
    editContact: ({ key, value }: ContactRow) =>
      askFirst(() =>
        navigation.navigate(ACCOUNT_SETTING.FORM_EDIT_CONNECT_ACCOUNT, { providerType: key, value, fromVt2 }),
      ),
    // This only opens the confirmation; the login is deleted on that screen, and the list learns
    // of it when it regains focus.
    removeContact: ({ key, value }: ContactRow) =>
      ifNotLast(() => navigation.navigate(ACCOUNT_SETTING.CONFIRM_DISCONNECT_ACCOUNT, { type: key, value, fromVt2 })),
    goHome: () => navigation.reset(ROUTER_PATH.PRE_STACK),
  };
};
