import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppDispatch } from '@/store';
import { getForceAppointment, resetAllAppointmentStep, setIsForceAppointment } from '@/store/appointment';
import type { RootState } from '@/store/types';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { useRequest } from '@/utils/useRequest';
import { type Booking, useBooking } from '../booking';
import { getMembers } from './getMembers';

const { OTHER_CHOOSE_HOSPITAL, STEP_2 } = ROUTER_PATH.APPOINTMENT_STACK;

export type ForWhom = Exclude<NonNullable<Booking['item_1']>, ''>;

export const useAppointmentStep1 = () => {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { change } = useBooking();
  const [chosen, setChosen] = useState<ForWhom>();

  useFocusEffect(
    useCallback(() => {
      settings.appointment_to_assessment = false;
      // A booking begins anew. That the lists of appointments are out of date stays true.
      const isForce = getForceAppointment(store.getState());
      store.dispatch(resetAllAppointmentStep());
      if (isForce) store.dispatch(setIsForceAppointment(true));
    }, [store]),
  );

  const choose = (forWhom: ForWhom) => {
    setChosen(forWhom);
    change({ item_1: forWhom });
    if (forWhom === 'appointment-family') void request(() => dispatch(getMembers()));
    else navigation.navigate(forWhom === 'appointment-me' ? STEP_2 : OTHER_CHOOSE_HOSPITAL);
  };

  return { chosen, choose };
};
