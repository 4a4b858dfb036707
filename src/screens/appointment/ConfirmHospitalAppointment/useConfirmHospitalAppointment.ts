import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { useText } from '@/lang';
import { hospitalOf, isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { isProvable } from '@/screens/shared/hospitals/isProvable';
import type { Patient } from '@/services/types/core';
import { userService } from '@/services/userService';
import { useAppDispatch, useAppSelector } from '@/store';
import { setValidateAppointment } from '@/store/hospitalLink';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { openOwnRecord } from '../createPatient';
import { personalData } from './personalData';

const { APPOINTMENT_STACK, AUTH_STACK } = ROUTER_PATH;

export const useConfirmHospitalAppointment = () => {
  const { language } = useText();
  const { user } = useAppSelector(userState);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const { booking, read, begin } = useBooking();
  const hospital = hospitalOf(booking);
  const profile = user.profile ?? {};
  const hasRecord = isChosen(hospital?.patient);

  const bookUnproven = ({ firstname, lastname, id, validated_at, validated_by }: Patient) => {
    const { item_1, item_2 } = read();
    begin({ item_1, item_2, item_4: 'SELFPAY', otherPatient: { firstname, lastname, id, validated_at, validated_by } });
    return navigation.navigate(APPOINTMENT_STACK.STEP_5);
  };

  const postAddMyPatient = async () => {
    // Somebody who has come back here has the new record already.
    if (isChosen(read().otherPatient)) return navigation.navigate(APPOINTMENT_STACK.STEP_5);
    const reply = await request(() => dispatch(openOwnRecord(profile, hospital?.key ?? '', language)));
    return reply?.success ? bookUnproven(reply.data) : undefined;
  };

  /** Also when the list of hospitals was loaded before the record was linked. */
  const isLinked = [hospital?.patient, ...(user.patients ?? []).filter(({ id }) => id === hospital?.patient?.id)].some(
    (patient) => !!patient?.validated_at,
  );

  const handleNext = async () => {
    if (!hasRecord) return postAddMyPatient();
    if (isLinked) return navigation.navigate(APPOINTMENT_STACK.STEP_5);
    const identity = { valueCidPass: profile.cid, valueEmailPhone: profile.mobile_no, valueDob: profile.birth_date };
    if (!isProvable(hospital, profile.mobile_no)) {
      const me = await request(userService.GET_USER);
      if (!me?.success) return undefined;
      // An earlier booking has opened it, which needed no proof either.
      const own = me.data.patients?.find(({ id }) => id === hospital?.patient?.id);
      if (own) return bookUnproven(own);
      return navigation.navigate(AUTH_STACK.CONNECT_ERROR, { ...identity, fromBooking: true });
    }
    // The sign-in's screens prove the record and lead back into the booking.
    dispatch(setValidateAppointment(true));
    return navigation.navigate(AUTH_STACK.CONFIRM_INPUT_LOGIN, {
      type: 'phone',
      ...identity,
      hospital,
    });
  };

  return { hospital, hasRecord, rows: personalData(profile, language), handleNext };
};
