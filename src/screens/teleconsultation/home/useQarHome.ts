import { useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStore } from 'react-redux';
import { usePressGuard } from '@/components/Buttons/usePressGuard';
import { useRequest } from '@/hooks/useRequest';
import { splitAppointments } from '@/screens/shared/appointments/splitAppointments';
import { appointmentService } from '@/services/appointmentService';
import { ombrixService } from '@/services/ombrixService';
import { qarService } from '@/services/qarService';
import type { Appointment } from '@/services/types/appointment';
import { getForceAppointment, setIsForceAppointment, setMyAppointment } from '@/store/appointment';
import type { RootState } from '@/store/types';
import { GROUP, signInToPlatform } from '../signInToPlatform';
import type { ActionSheetHandle } from './ActionSheet';

const SAME_PRESS_MS = 400;

const loadDoctorsAndClinics = async () => {
  const [doctors, clinics] = await Promise.all([
    ombrixService.GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY(GROUP, { per_page: 10, is_online: true }),
    ombrixService.GET_CLINIC_BY_ACCOUNT_GROUP(GROUP),
  ]);
  return {
    doctors: (doctors.success && doctors.data) || [],
    clinics: (clinics.success && clinics.data) || [],
    hasFailed: !doctors.success || !clinics.success,
  };
};

const NOTHING: Awaited<ReturnType<typeof loadDoctorsAndClinics>> = { doctors: [], clinics: [], hasFailed: true };

/** Who can be consulted online. Nothing until the platform has answered. */
const usePlatform = () => {
  const { dispatch } = useStore<RootState>();
  const [platform, setPlatform] = useState<typeof NOTHING>();

  const load = useCallback(
    () =>
      signInToPlatform(dispatch)
        .then((isSignedIn) => (isSignedIn ? loadDoctorsAndClinics() : NOTHING))
        .then(setPlatform, () => setPlatform(NOTHING)),
    [dispatch],
  );

  const reload = () => {
    setPlatform(undefined);
    void load();
  };

  return { platform, load, reload };
};

/** The person's appointments that are still to come. */
const useUpcoming = () => {
  const store = useStore<RootState>();
  const request = useRequest();
  const [upcoming, setUpcoming] = useState<Appointment[]>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(async () => {
    const force = getForceAppointment(store.getState());
    const reply = await request(() => appointmentService.GET_MY_APPOINTMENTS(force ? { force } : undefined), {
      silent: true,
    });
    if (!reply) return;
    setFailed(!reply.success);
    if (!reply.success) return;
    if (force) store.dispatch(setIsForceAppointment(false));
    const next = splitAppointments(reply.data ?? []).upcoming;
    store.dispatch(setMyAppointment(next));
    setUpcoming(next);
  }, [store, request]);

  return { upcoming, hasFailed, load };
};

export const useQarHome = () => {
  const { platform, load, reload } = usePlatform();
  const { upcoming, hasFailed, load: getMyAppointments } = useUpcoming();
  const [isExpanded, setExpanded] = useState(false);
  const [isPanelOpen, setPanelOpen] = useState(false);
  // The second tap of a trembling finger would close what the first has opened.
  const togglePanel = usePressGuard(() => setPanelOpen(!isPanelOpen), SAME_PRESS_MS);
  const sheet = useRef<ActionSheetHandle>(null);

  useEffect(() => {
    void getMyAppointments();
    void load();
  }, [getMyAppointments, load]);

  return {
    backgrounds: qarService.GET_BGHOME().data.data,
    upcoming,
    platform,
    hasFailed: hasFailed || !!platform?.hasFailed,
    reload: () => {
      if (hasFailed) void getMyAppointments();
      if (platform?.hasFailed) reload();
    },
    sheet,
    isExpanded,
    setExpanded,
    /** Back at its top, the content lets the sheet down. */
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (nativeEvent.contentOffset.y <= 0) sheet.current?.lower();
    },
    isPanelOpen,
    togglePanel,
  };
};
