import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useWhenInFront } from '@/hooks/useWhenInFront';
import { type Booking, useBooking } from '@/screens/shared/appointments/booking';
import { useAppDispatch } from '@/store';
import { initialSteps } from '@/store/appointment';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { getMembers } from './getMembers';

const { OTHER_CHOOSE_HOSPITAL, STEP_2 } = ROUTER_PATH.APPOINTMENT_STACK;

export type ForWhom = Exclude<NonNullable<Booking['item_1']>, ''>;

export const useAppointmentStep1 = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const { change, begin } = useBooking();
  const [chosen, setChosen] = useState<ForWhom>();

  useFocusEffect(
    useCallback(() => {
      begin(initialSteps);
    }, [begin]),
  );

  const chooseMember = async () => {
    const reply = await request(() => dispatch(getMembers()));
    // Not over what a message has opened meanwhile.
    if (reply?.success) whenInFront(() => Event.emit('OPEN_FAMILY_BOTTOMSHEET'));
  };

  const choose = (forWhom: ForWhom) => {
    setChosen(forWhom);
    change({ item_1: forWhom });
    if (forWhom === 'appointment-family') void chooseMember();
    else navigation.navigate(forWhom === 'appointment-me' ? STEP_2 : OTHER_CHOOSE_HOSPITAL);
  };

  return { chosen, choose };
};
