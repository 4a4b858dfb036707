import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useEffect, useState } from 'react';
import { CALL_CENTRE } from '@/constants/callCentre';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useFavourite } from '@/hooks/useFavourite';
import { useRequest } from '@/hooks/useRequest';
import { links } from '@/platform/links';
import { type Booking, bookingPatient, isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { storable } from '@/screens/shared/appointments/useRecord';
import { useLeave } from '@/screens/shared/StepScreen';
import { appointmentService } from '@/services/appointmentService';
import type { TimeSlot } from '@/services/types/appointment';
import { useAppDispatch } from '@/store';
import { setCurrentAppointment, setIsForceAppointment } from '@/store/appointment';
import { openModalDoctorProfile, setModalResult } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { changedAppointment, newAppointment, renderError } from './bodies';
import { filterTimeListByTimeOfDay, today, zonesOf } from './days';
import { useDayAndTimes } from './useDayAndTimes';

const { APPOINTMENT_STACK, TAB_STACK } = ROUTER_PATH;

const forgetSheets = () => {
  Event.emit('RESET_APPOINTMENT_TIME');
  Event.emit('RESET_APPOINTMENT_CALENDAR');
};

const isCheckUp = (clinic: Booking['item_5']): boolean => isChosen(clinic) && clinic.is_company_checkup === true;

export const useAppointmentStep8 = () => {
  // As it was opened: whoever comes back here from the symptoms brings no parameters.
  const [{ can_online_appointment: canBook = true, is_edit_appointment: isEdit = false, member_id }] =
    useState(useParams<'AppointmentStep8'>());
  const { booking, read, change, end } = useBooking();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const request = useRequest();
  const choice = useDayAndTimes({ canBook, isEdit });
  const { day, slot, times, doctor, dateTable, bookingHours, setSlot, handleSelectDate } = choice;

  const answers = useRef({ handleSelectDate, setSlot });
  useEffect(() => {
    answers.current = { handleSelectDate, setSlot };
  });
  useFocusEffect(
    useCallback(() => {
      // An answer may come without a day, or without a time.
      const setDate = (date?: string) => void answers.current.handleSelectDate(date || today());
      const setTime = (time?: unknown) => answers.current.setSlot((time as TimeSlot | undefined) || undefined);
      Event.on('SET_DATE_APPOINTMENT', setDate);
      Event.on('SET_TIME_APPOINTMENT', setTime);
      return () => {
        Event.off('SET_DATE_APPOINTMENT', setDate);
        Event.off('SET_TIME_APPOINTMENT', setTime);
      };
    }, []),
  );

  const fail = (code: string | undefined) =>
    dispatch(
      setModalResult({
        isOpen: true,
        type: 'fail',
        title: `appointment.${isEdit ? 'editThisAppointment' : 'createAppointment'}.status.fail`,
        des: renderError(code, isEdit),
        buttonSection: true,
        buttonConfirmText: isEdit ? 'appointment.chooseDateTimeAgain' : 'common.button.ok2',
        ...(isEdit && { customStyleTitle: { color: STYLES.RED.DELETE } }),
      }),
    );

  const handleCreateAppointment = async (date: string, time: TimeSlot) => {
    const record = read();
    const { selectMember } = record;
    const reply = await request(
      () =>
        appointmentService.CREATE_APPOINTMENT(
          bookingPatient(record).patientId ?? '',
          newAppointment(record, date, time),
        ),
      { silent: true },
    );
    if (!reply) return;
    settings.appointment_to_assessment = false;
    if (!reply.success) {
      fail(reply.data?.error_code);
      return;
    }
    end();
    forgetSheets();
    Event.emit('GET_SMARTNAVIGATE');
    const { data } = reply;
    const id = data?.id ?? data?.appointment_id;
    if (!data || !id) {
      // Booked, but nobody says under which id.
      const texts = 'appointment.createAppointment.status';
      navigation.reset(TAB_STACK);
      dispatch(
        setModalResult({ isOpen: true, type: 'success', title: `${texts}.success`, des: `${texts}.descSuccess` }),
      );
      return;
    }
    dispatch(setCurrentAppointment(storable(data)));
    navigation.reset(APPOINTMENT_STACK.YOUR_APPOINTMENT, {
      appointment_id: id,
      isCreateAppointment: true,
      ...(selectMember?.id && {
        isMemberAppointment: true,
        member_id: selectMember.id,
        patient_id: selectMember.patient?.id,
        detailsMember: selectMember,
      }),
    });
  };

  const editAppointment = async (date: string, time: TimeSlot) => {
    const record = read();
    const { patientID = '', appointmentID = '' } = record;
    const reply = await request(
      () =>
        appointmentService.CHANGE_APPOINTMENT(
          patientID,
          appointmentID,
          changedAppointment(record, date, time, member_id),
        ),
      { silent: true },
    );
    if (!reply) return;
    if (reply.success) {
      dispatch(setIsForceAppointment(true));
      Event.emit('GET_SMARTNAVIGATE');
      // It may go by another id from now on.
      Event.emit('UPDATE_APPOINTMENT_ID', reply.data?.id ?? appointmentID);
    }
    forgetSheets();
    leave();
    if (!reply.success) {
      fail(reply.data?.error_code);
      return;
    }
    const texts = 'appointment.editThisAppointment.status';
    dispatch(setModalResult({ isOpen: true, type: 'success', title: `${texts}.success`, des: `${texts}.descSuccess` }));
  };

  const goBack = () => {
    const { type, appointmentID } = read();
    change({
      item_7: '',
      item_9: '',
      ...(type === 'doctor' && { item_6: '' }),
      ...(isEdit && { type: '', appointmentAt: '', patientID: '' }),
    });
    if (isEdit && appointmentID) Event.emit('UPDATE_APPOINTMENT_ID', appointmentID);
    forgetSheets();
    leave();
  };

  const timeZone = zonesOf(times);

  return {
    ...choice,
    canBook,
    isCheckUp: isCheckUp(booking.item_5) || isCheckUp(booking.item_6),
    companyId: booking.contract_company_id,
    goBack,
    leave,
    confirm: () => {
      if (!day || !slot) return undefined;
      return isEdit ? editAppointment(day, slot) : handleCreateAppointment(day, slot);
    },
    /** Only a new appointment takes them along. */
    openSymptoms: isEdit ? undefined : () => navigation.navigate(APPOINTMENT_STACK.STEP_9),
    openCalendar: () => Event.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue: { dateTable, selectDay: day } }),
    openTimes: () =>
      Event.emit('OPEN_APPOINTMENT_TIME', {
        initialValue: {
          timeZone,
          timeArray: filterTimeListByTimeOfDay(times, timeZone.find(({ active }) => active)?.value),
          timeList: times,
          selectDay: day,
          // What is over today can't be booked, even where the hospital asks for no notice.
          bookingHours: bookingHours ?? 0,
        },
      }),
    openProfile: () => dispatch(openModalDoctorProfile()),
    handlePressFavorites: useFavourite({
      doctorID: doctor?.id,
      isFav: doctor?.me?.like_at,
      callBack: () => void choice.getDoctorById(),
    }),
    makeCall: () => void links.dial(CALL_CENTRE),
  };
};
