import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { SOCIAL_FAILURES, useSocialAccount } from '@/hooks/useSocialAccount';
import { type SocialProvider, socialSignIn } from '@/platform/socialSignIn';
import { storage } from '@/platform/storage';
import type { ApiResult } from '@/services/types/core';
import type { KnownUser, ContactType } from '@/services/types/signIn';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { useWayOut } from '@/store/loaders/signInMarks';
import { knownUserId } from '@/store/loaders/knownUserId';
import { setFlow, setForgetPin, setRegisterSuccess } from '@/store/signIn';
import { openModalContact } from '@/store/modal';
import type { Loader } from '@/store/types';
import { setUser } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { openNewPin } from '../openNewPin';
import { checkLogin } from './checkLogin';
import { type LoginRow, mapPositionList } from './loginRows';

const { AUTH_STACK, STARTER } = ROUTER_PATH;

const loadKnownUser = (): Loader<ApiResult<KnownUser>> => async (dispatch) => {
  const userId = await dispatch(knownUserId());
  return userId ? userService.GET_USER_UUID(userId) : { success: false };
};

export const useListAccountsForgetPin = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const chooseAccount = useSocialAccount();
  const [rows, setRows] = useState<LoginRow[]>();
  const [selected, toggleCheck] = useState<LoginRow['provider']>();
  useWayOut(() => dispatch(setForgetPin(false)));

  const GET_UUID = useCallback(async () => {
    // Whoever comes back here from a later step still has no PIN.
    dispatch(setForgetPin(true));
    dispatch(setRegisterSuccess(false));
    toggleCheck(undefined);
    const reply = await request(() => dispatch(loadKnownUser()));
    if (!reply) return;
    if (!reply.success) {
      navigation.goBack();
    } else if (!reply.data.is_active && !reply.data.has_pin) {
      await storage.removeItem('user_uuid');
      dispatch(setForgetPin(false));
      navigation.reset(STARTER);
    } else {
      setRows(mapPositionList(reply.data.logins, socialSignIn.providers.includes('apple')));
    }
  }, [dispatch, navigation, request]);

  useFocusEffect(
    useCallback(() => {
      void GET_UUID();
    }, [GET_UUID]),
  );

  const proveByCode = (type: ContactType, { login }: LoginRow) => {
    const { masked_mobile_no, masked_email } = login;
    dispatch(setFlow(type));
    navigation.navigate(AUTH_STACK.CONFIRM_INPUT_LOGIN, {
      type,
      valueCidPass: '',
      valueEmailPhone: '',
      hospital: { patient: type === 'phone' ? { masked_mobile_no } : { masked_email } },
    });
  };

  const proveByAccount = async (provider: SocialProvider) => {
    dispatch(setFlow(provider));
    const account = await chooseAccount(provider);
    if (!account) return;
    const reply = await request(() => dispatch(checkLogin({ provider, access_token: account.token })), {
      title: SOCIAL_FAILURES[provider],
    });
    if (!reply?.success) {
      toggleCheck(undefined);
      return;
    }
    dispatch(setForgetPin(true));
    dispatch(setRegisterSuccess(true));
    dispatch(setUser(reply.data));
    openNewPin(navigation, reply.data, provider === 'google' ? account.email : '');
  };

  const handlePressProvider = async () => {
    const row = rows?.find(({ provider }) => provider === selected);
    if (!row) return;
    if (row.provider === 'mobile_no') proveByCode('phone', row);
    else if (row.provider === 'email') proveByCode('email', row);
    else await proveByAccount(row.provider);
  };

  return { rows, selected, toggleCheck, handlePressProvider, contactUs: () => dispatch(openModalContact()) };
};
