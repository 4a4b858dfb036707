import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { isProvable } from '@/screens/shared/hospitals/isProvable';
import { accountService } from '@/services/accountService';
import { isOfOthers } from '@/services/ownPatients';
import type { HospitalAccount, User } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { endHospitalLink, linkState } from '@/store/hospitalLink';
import { useWayOut } from '@/store/loaders/signInMarks';
import { getUserMe } from '@/store/loaders/getUserMe';
import { openModalContact } from '@/store/modal';
import type { Loader } from '@/store/types';
import { userState } from '@/store/user';
import { useAppNavigation, useParams } from '@/utils/navigation';
import type { OfferedAccount } from '@/services/types/signIn';
import { skipLink } from '../skipLink';

const { AUTH_STACK } = ROUTER_PATH;

/** The hospitals that know the person and whose records he or she has not linked yet. A friend's there is none. */
export const offeredAccounts = (accounts: HospitalAccount[], user: User): OfferedAccount[] => {
  const linked = user.patients?.map(({ account }) => account?.key);
  return accounts.filter(({ key, patient }) => !linked?.includes(key) && !isOfOthers(user, patient?.id));
};

type Offer = { success: true; user: User; accounts: OfferedAccount[] } | { success: false };

const loadOffer = (): Loader<Offer> => async (dispatch) => {
  const me = await dispatch(getUserMe());
  if (!me.success) return me;
  const reply = await accountService.GET_ACCOUNT_WITH_PATIENT({ with_recommend: true, with_mobile_no: true });
  if (!reply.success) return reply;
  return { success: true, user: me.data, accounts: offeredAccounts(reply.data, me.data) };
};

export const useChooseHospital = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { valueCidPass, valueEmailPhone, valueDob, isFormSent, ...opened } = useParams<'ChoseHospital'>();
  // The form beneath has been sent. Whoever comes back here to link another hospital finds it no more open than before.
  const [fromSearchData] = useState(opened.fromSearchData);
  const { user } = useAppSelector(userState);
  const { isSyncHospital } = useAppSelector(linkState);
  const [accounts, setAccounts] = useState<OfferedAccount[]>();
  const [hasFailed, setFailed] = useState(false);
  const [selected, select] = useState<OfferedAccount>();
  useWayOut(() => dispatch(endHospitalLink()));

  const getAccountWPatient = useCallback(async () => {
    setAccounts(undefined);
    select(undefined);
    setFailed(false);
    const reply = await request(() => dispatch(loadOffer()), { silent: true });
    if (!reply) return;
    if (reply.success) setAccounts(reply.accounts);
    else setFailed(true);
  }, [dispatch, request]);

  useFocusEffect(
    useCallback(() => {
      void getAccountWPatient();
    }, [getAccountWPatient]),
  );

  const identity = { valueCidPass, valueEmailPhone, valueDob, isFormSent };

  const handleNavigation = () => {
    if (isProvable(selected, user.profile?.mobile_no)) {
      navigation.navigate(AUTH_STACK.CONFIRM_INPUT_LOGIN, { type: 'phone', ...identity, hospital: selected });
    } else navigation.navigate(AUTH_STACK.CONNECT_ERROR, identity);
  };

  return {
    accounts,
    hasFailed,
    retry: getAccountWPatient,
    selected,
    select,
    canGoBack: !isSyncHospital && !fromSearchData,
    fromSearchData,
    /** No hospital knows somebody who has come from inside the app. */
    isAtEnd: isSyncHospital && accounts?.length === 0,
    contactUs: () => dispatch(openModalContact()),
    handleNavigation,
    handlePathSkip: () => dispatch(skipLink(navigation, identity)),
  };
};
