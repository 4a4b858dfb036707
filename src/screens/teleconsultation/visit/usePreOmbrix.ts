import type { Store } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoadingModal } from '@/hooks/useLoadingModal';
import { currentLanguage } from '@/lang';
import { userService } from '@/services/userService';
import type { AppDispatch, RootState } from '@/store/types';
import { setOmbrixUser, userState } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';
import { getPlatformCode } from '../getPlatformCode';

type State = Pick<Store<RootState>, 'getState'> & { dispatch: AppDispatch };

const enterByCode = async ({ dispatch }: State): Promise<boolean> => !!(await getPlatformCode(dispatch));

/** Whoever has no record at this hospital comes to the portal's front page. */
const enterByLink = async ({ dispatch, getState }: State): Promise<boolean> => {
  const hospital = selectCurrentHospital(getState());
  const patient = hospital ? hospital.patient?.id : undefined;
  if (!patient || userState(getState()).isGuest) {
    dispatch(setOmbrixUser(false));
    return true;
  }
  const reply = await userService.GET_OMBRIX_LOGIN_URL(patient, { lang: currentLanguage() });
  if (!reply.success || !reply.data.uri) return false;
  dispatch(setOmbrixUser(reply.data));
  return true;
};

export const usePreOmbrix = () => {
  const store = useStore<RootState>() as State;
  const navigation = useAppNavigation();
  const openLoading = useLoadingModal();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    let isOpen = true;
    const enter = async () => {
      const lift = openLoading();
      const way = userState(store.getState()).is_vitaroConfig ? enterByLink : enterByCode;
      const isIn = await way(store).catch(() => false);
      lift();
      // The person may have gone back meanwhile.
      if (!isOpen) return;
      if (isIn) navigation.replace(ROUTER_PATH.HOME_STACK.OMBRIX.MAIN);
      else setFailed(true);
    };
    void enter();
    return () => {
      isOpen = false;
    };
  }, [store, navigation, openLoading, attempt]);

  const retry = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };

  return { hasFailed, retry };
};
