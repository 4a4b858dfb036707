import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { LANGUAGE } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { changeLanguage } from '@/lang';
import { storage } from '@/platform/storage';
import { accountService } from '@/services/accountService';
import type { ServerConfig } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { linkState } from '@/store/hospitalLink';
import type { Loader, RootState } from '@/store/types';
import { setIsVitaroConfig, userState } from '@/store/user';
import { getUserHasPin, isPinSpent } from '@/store/userPersist';
import { setListConfig } from '@/store/vitals';
import { isUpdateNeeded } from '@/utils/appVersion';
import { fontsReady } from '@/utils/firstLook';
import { getDeviceCode } from '@/utils/getDeviceCode';
import { getFcmToken } from '@/utils/getFcmToken';
import { type AppNavigation, useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { wait } from '@/utils/wait';
import { within } from '@/utils/within';

const { AUTH_STACK, HOME_STACK } = ROUTER_PATH;

const SHOW_LOGO_MS = 1000;
/** With what comes after the PIN, the start holds nobody for more than ten seconds. */
const LONGEST_FETCH_MS = 4500;
const SLOW_AFTER_MS = 2000;
/** The logo is drawn before the work begins that it bridges. */
const DRAW_LOGO_MS = 50;

const copyEnvironment = async (): Promise<void> => {
  const { env = '', api_url = '' } = settings;
  await Promise.all([storage.setItem('env', env), storage.setItem('api_url', api_url)]);
};

const loadConfig = (): Loader<ServerConfig | undefined> => async (dispatch) => {
  // The build knows whose app it is, whatever becomes of the server's word.
  dispatch(setIsVitaroConfig(settings.is_vitaroConfig ?? true));
  const reply = await accountService.GET_ALL_CONFIG();
  if (!reply.success) return undefined;
  dispatch(setListConfig(reply.data));
  return reply.data;
};

/** Nothing that fails here keeps the person out. */
const prepare = (): Loader<ServerConfig | undefined> => async (dispatch) => {
  await wait(DRAW_LOGO_MS);
  let config: ServerConfig | undefined;
  const load = async () => {
    config = await dispatch(loadConfig());
  };
  const tasks = [load(), copyEnvironment(), getFcmToken(), getDeviceCode(), fontsReady()];
  await within(LONGEST_FETCH_MS, Promise.allSettled(tasks));
  await wait(SHOW_LOGO_MS);
  return config;
};

/** Where a start leads. */
export const openFirstScreen = (
  navigation: AppNavigation,
  { config, userId, state }: { config?: ServerConfig; userId: string | null; state: RootState },
): void => {
  const { user } = userState(state);
  const { isSyncHospital, isSyncID } = linkState(state);
  // "false" is recorded too: the PIN screen then asks for a new PIN.
  const isRemembered = !!userId && !!getUserHasPin(state) && !isPinSpent(state);

  if (isUpdateNeeded(config)) navigation.replace(HOME_STACK.FORCE_UPDATE, { config });
  else if (!isRemembered) navigation.navigate(AUTH_STACK.LOGIN);
  else if (isSyncHospital) {
    navigation.navigate(AUTH_STACK.CHOOSE_HOSPITAL, {
      valueCidPass: user.profile?.cid,
      valueEmailPhone: user.profile?.mobile_no,
    });
  } else if (isSyncID) navigation.navigate(AUTH_STACK.INPUT_CID_PASSPORT, { inputEmailPhone: '' });
  else navigation.navigate(AUTH_STACK.PIN_CODE, { isFirstTime: false });
};

/** The profile's language, else the one of the last time. Whoever is new here reads Thai. */
const useLanguageOfUser = (): void => {
  const { profile } = useAppSelector(userState).user;
  const isFirst = useRef(true);

  useEffect(() => {
    const fallback = isFirst.current ? LANGUAGE.TH : undefined;
    isFirst.current = false;
    if (profile) void changeLanguage(profile.preferred_language);
    else {
      // The logo needs no texts.
      void wait(DRAW_LOGO_MS)
        .then(() => storage.getItem('userPreferredLanguage'))
        .then(
          (stored) => changeLanguage(stored || fallback),
          () => changeLanguage(fallback),
        );
    }
  }, [profile]);
};

const useIsSlow = (): boolean => {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SLOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSlow;
};

/** Prepares the app once and leads on, each time that somebody arrives here or comes back. */
export const useSplashScreen = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const prepared = useRef<Promise<ServerConfig | undefined>>(undefined);
  useLanguageOfUser();

  useFocusEffect(
    useCallback(() => {
      let left = false;
      const lead = async () => {
        prepared.current ??= dispatch(prepare());
        const config = await prepared.current;
        const userId = await storage.getItem('user_uuid').catch(() => null);
        if (!left) openFirstScreen(navigation, { config, userId, state: store.getState() });
      };
      void lead();
      return () => {
        left = true;
      };
    }, [dispatch, store, navigation]),
  );
  return { isSlow: useIsSlow() };
};
