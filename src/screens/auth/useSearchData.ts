import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { enterApp } from '@/screens/shared/pin/enterApp';
import { accountService } from '@/services/accountService';
import type { User } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { tellFailure } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { wait } from '@/utils/wait';

const { AUTH_STACK } = ROUTER_PATH;

/** Somebody who has just pressed a button sees where it has led before the next screen comes. */
const SHOW_MS = 500;

export const useSearchData = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { valueCidPass, valueEmailPhone, valueDob, valueUser, isFormSent } = useParams<'SearchData'>();
  const [state, setState] = useState<'searching' | 'notFound' | 'failed'>('searching');
  const user = useRef<User>(undefined);

  const search = async (): Promise<'notFound' | 'failed' | 'left'> => {
    const me = await dispatch(getUserMe());
    if (!me.success) return 'failed';
    user.current = me.data;
    await wait(SHOW_MS);

    if (me.data.patients?.length && !Object.keys(me.data.profile ?? {}).length) {
      dispatch(enterApp(navigation, me.data));
      return 'left';
    }
    const accounts = await accountService.GET_ACCOUNT_WITH_PATIENT({ with_recommend: true, with_mobile_no: true });
    if (!accounts.success) return 'failed';
    if (!accounts.data?.length) return 'notFound';
    navigation.replace(AUTH_STACK.CHOOSE_HOSPITAL, {
      valueCidPass,
      valueEmailPhone,
      valueDob,
      valueUser,
      isFormSent,
      fromSearchData: true,
    });
    return 'left';
  };

  const getProfile = async () => {
    setState('searching');
    const outcome = await search();
    if (outcome === 'left') return;
    setState(outcome);
    if (outcome === 'failed') dispatch(tellFailure());
  };

  const first = useRef(getProfile);
  useEffect(() => {
    void first.current();
  }, []);

  const register = useCallback(
    () =>
      navigation.navigate(AUTH_STACK.FORM_REGISTER, {
        valueCidPass,
        valueEmailPhone,
        valueDob,
        valueUser: user.current,
        previewOnly: true,
      }),
    [navigation, valueCidPass, valueEmailPhone, valueDob],
  );

  return { state, id: valueCidPass, getProfile, register };
};
