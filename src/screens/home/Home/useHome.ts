import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLoadingModal } from '@/hooks/useLoadingModal';
import { useOnReturn } from '@/hooks/useOnReturn';
import { currentLanguage } from '@/lang';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { useAppDispatch, useAppSelector } from '@/store';
import { getDozEdave } from '@/store/loaders/getDozEdave';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { getUserMe } from '@/store/loaders/getUserMe';
import { refreshHospitals } from '@/store/loaders/refreshHospitals';
import { openModalGuest } from '@/store/modal';
import { endSurvey, setDozEdave, userState } from '@/store/user';
import { allHospital, selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { within } from '@/utils/within';
import { useContent } from './useContent';

const keychain = createKeychainStorage();

/** How long the promotion has the screen to itself. */
const INTRODUCE_AFTER_MS = 1500;
const COVER_AFTER_MS = 500;
/** Nobody waits longer for packages and articles before the queue number and the appointments can be pressed. */
const LONGEST_COVER_MS = 5000;
/** How often the screen looks whether the network is back. */
const RETRY_MS = 15_000;

/** Asks for an opinion, anew with each record of the person that comes and says that one is due. */
const useSurvey = () => {
  const dispatch = useAppDispatch();
  const { survey } = useAppSelector(userState).user;
  const isWanted = useAppSelector(listConfig).features?.csat === true;
  // The sheet needs it until it has gone down.
  const [latest, setLatest] = useState(survey);
  if (survey && survey !== latest) setLatest(survey);
  return {
    survey: isWanted ? latest : undefined,
    surveyOpen: !!survey,
    closeSurvey: () => void (survey && dispatch(endSurvey())),
  };
};

/** Leads whoever is new to the telemedicine service to its promotion, then introduces the service once. */
const useFirstTimeLogin = () => {
  const { qarUserUuid } = useAppSelector(userState).qarUser;
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const [entranceVisible, setEntranceVisible] = useState(false);
  // The record comes anew with every refresh; the person stays the same.
  const person = qarUserUuid ? (qarUserUuid.uuid ?? 'unnamed') : '';

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const checkFirstTimeLogin = async () => {
      try {
        if (!person || (await keychain.getItem(ENTRY.FIRST_TIME_LOGIN)) || !isHere) return;
        navigate('Promote');
        timer = setTimeout(() => setEntranceVisible(true), INTRODUCE_AFTER_MS);
      } catch (error) {
        console.warn('Error checking first time login:', error);
      }
    };
    void checkFirstTimeLogin();
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [person, navigate]);

  return {
    // Not before the person has read the promotion, which lies over this screen.
    entranceVisible: entranceVisible && isFocused,
    closeEntrance: () => {
      setEntranceVisible(false);
      // The news of the day has waited for this.
      Event.emit('OPEN_ANNOUNCEMENT');
    },
  };
};

export const useHome = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { isGuest, is_vitaroConfig, smartNavigationNews, user } = useAppSelector(userState);
  const hospitals = useAppSelector(allHospital);
  const hospital = useAppSelector(selectCurrentHospital);
  const { load, loadMissing, isMissing, ...content } = useContent(isGuest || !hospital ? undefined : hospital.key);
  const [refreshing, setRefreshing] = useState(false);

  const openLoading = useLoadingModal();
  const isFocused = useIsFocused();
  const isInFront = useRef(isFocused);
  useEffect(() => {
    isInFront.current = isFocused;
  }, [isFocused]);

  const isOpen = useRef(false);
  useEffect(() => {
    // The hospital can be changed on a screen above. That one then covers itself for as long as it needs.
    const covers = isInFront.current;
    let lift: (() => void) | undefined;
    const cover = () => {
      if (covers) lift = openLoading();
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    if (isOpen.current) {
      cover();
      Event.emit('GET_COUNT_NOTIFICATION');
    } else {
      // The start has just asked for the count. A quick load is over before a cover would do more than flash.
      timer = setTimeout(cover, COVER_AFTER_MS);
    }
    isOpen.current = true;

    let isLatest = true;
    const uncover = () => {
      if (!isLatest) return;
      isLatest = false;
      clearTimeout(timer);
      lift?.();
    };
    void within(LONGEST_COVER_MS, load()).then(uncover);
    return uncover;
  }, [openLoading, load]);

  const patientId = hospital ? hospital.patient?.id : undefined;
  /** The start has asked for the points of the first one. */
  const pointsOf = useRef(patientId);
  useEffect(() => {
    if (pointsOf.current === patientId) return;
    pointsOf.current = patientId;
    dispatch(setDozEdave(0));
    void dispatch(getDozEdave({ patientId, lang: currentLanguage() }));
  }, [dispatch, patientId]);

  /** For whoever comes back to the screen, or to the phone. The cards of the open business do so by themselves. */
  const look = async () => {
    if (!isGuest) {
      Event.emit('GET_COUNT_NOTIFICATION');
      // Whoever comes back may have spent some points.
      if (patientId) void dispatch(getDozEdave({ patientId, lang: currentLanguage() }));
      // The start goes on without them.
      if (!hospitals.length) void dispatch(refreshHospitals(user));
    }
    await loadMissing();
  };
  useOnReturn(look, look);

  // Whoever waits for a turn must not miss it because the network was away for a moment: here the cards are asked for, too.
  const isOld = smartNavigationNews.isMissing && !isGuest;
  useEffect(() => {
    if (!(isMissing || isOld) || !isFocused) return undefined;
    const retry = () => {
      if (isMissing) void loadMissing();
      if (isOld) void dispatch(getSmartNavigations());
    };
    const timer = setInterval(retry, RETRY_MS);
    return () => clearInterval(timer);
  }, [dispatch, isMissing, isOld, isFocused, loadMissing]);

  const refresh = async () => {
    setRefreshing(true);
    const looked = look();
    if (isGuest) {
      await looked;
    } else {
      void dispatch(getUserMe());
      await dispatch(getSmartNavigations());
    }
    setRefreshing(false);
  };

  const isTelemedicine = !is_vitaroConfig || settings.is_vitaroConfig === false;
  const openTelemedicine = useCallback(() => {
    if (isGuest) dispatch(openModalGuest());
    else navigate('QarHome');
  }, [dispatch, isGuest, navigate]);

  return {
    ...content,
    isGuest,
    openTelemedicine: isTelemedicine ? openTelemedicine : undefined,
    refreshing,
    refresh,
    ...useSurvey(),
    ...useFirstTimeLogin(),
  };
};
