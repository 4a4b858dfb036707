import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStore } from 'react-redux';
import { usePressGuard } from '@/components/Buttons/usePressGuard';
import { useLoad } from '@/hooks/useLoad';
import { useToday } from '@/hooks/useToday';
import { splitAppointments } from '@/screens/shared/appointments/splitAppointments';
import { appointmentService } from '@/services/appointmentService';
import { ombrixService } from '@/services/ombrixService';
import { isOfOthers } from '@/services/ownPatients';
import { GROUP } from '@/services/platformClient';
import { qarService } from '@/services/qarService';
import { getForceAppointment, setIsForceAppointment, setMyAppointment } from '@/store/appointmentNews';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { signInToPlatform } from '../signInToPlatform';
import type { ActionSheetHandle } from './ActionSheet';

const SAME_PRESS_MS = 400;

/** Who can be consulted online, once the platform knows the person. */
const usePlatform = () => {
  const { dispatch } = useStore<RootState>();
  const signIn = async () =>
    (await signInToPlatform(dispatch)) ? { success: true as const, data: true } : { success: false as const };
  const person = useLoad(signIn, []);
  const doctors = useLoad(
    ombrixService.GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY,
    person.data && [GROUP, { per_page: 10, is_online: true }],
  );
  const clinics = useLoad(ombrixService.GET_CLINIC_BY_ACCOUNT_GROUP, person.data && [GROUP]);

  const parts = [person, doctors, clinics];
  return {
    doctors: doctors.data,
    clinics: clinics.data,
    isLoading: parts.some(({ isLoading }) => isLoading),
    hasFailed: parts.some(({ hasFailed }) => hasFailed),
    /** Asks for what is missing; its token may have run out. */
    reload: async () => {
      await person.reload();
      await Promise.all([doctors, clinics].filter(({ hasFailed }) => hasFailed).map(({ reload }) => reload()));
    },
  };
};

/** The person's appointments that are still to come. */
const useUpcoming = () => {
  const store = useStore<RootState>();
  const getUpcoming = async () => {
    const force = getForceAppointment(store.getState());
    const reply = await appointmentService.GET_MY_APPOINTMENTS(force ? { force } : undefined);
    if (!reply.success) return reply;
    if (force) store.dispatch(setIsForceAppointment(false));
    const { user } = userState(store.getState());
    // Those of people for whom the user has booked stand in the list of appointments, with their names.
    const { upcoming } = splitAppointments(reply.data.filter(({ patient_id }) => !isOfOthers(user, patient_id)));
    store.dispatch(setMyAppointment(upcoming));
    return { success: true as const, data: upcoming };
  };
  return useLoad(getUpcoming, [], { covers: true, dependsOn: useToday() });
};

export const useQarHome = () => {
  const platform = usePlatform();
  const upcoming = useUpcoming();
  const [isExpanded, setExpanded] = useState(false);
  const [isPanelOpen, setPanelOpen] = useState(false);
  // The second tap of a trembling finger would close what the first has opened.
  const togglePanel = usePressGuard(() => setPanelOpen(!isPanelOpen), SAME_PRESS_MS);
  const sheet = useRef<ActionSheetHandle>(null);

  return {
    backgrounds: qarService.GET_BGHOME().data.data,
    upcoming: upcoming.data,
    platform,
    /** The loading modal is not up any more. */
    isWaiting: platform.isLoading && !platform.doctors && !upcoming.isLoading,
    hasFailed: upcoming.hasFailed || platform.hasFailed,
    reload: () => {
      if (upcoming.hasFailed) void upcoming.reload();
      if (platform.hasFailed) void platform.reload();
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
    closePanel: () => setPanelOpen(false),
  };
};
