import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { TimeSlot } from '@/services/types/appointment';
import { useAppDispatch } from '@/store';
import { closeModalDoctorProfile, openModalDoctorProfile } from '@/store/modal';
import { setCurrentDoctorProfile } from '@/store/user';
import { Event } from '@/utils/Event';
import { calculateDefaultDay, filterTimeListByTimeOfDay, today, zonesOf } from './days';
import type { useDayAndTimes } from './useDayAndTimes';

/** The sheets that ask for the day and the time. They close with every way out of the screen. */
export const useSheets = (choice: ReturnType<typeof useDayAndTimes>) => {
  const { day, times, dateTable, bookingHours, doctor, handleSelectDate, setSlot } = choice;
  const dispatch = useAppDispatch();

  const answers = useRef({ handleSelectDate, setSlot });
  useEffect(() => {
    answers.current = { handleSelectDate, setSlot };
  });
  useFocusEffect(
    useCallback(() => {
      // An answer may come without a day, or without a time.
      const setDate = (date?: string) => void answers.current.handleSelectDate(date || today());
      const setTime = (time?: TimeSlot) => answers.current.setSlot(time || undefined);
      Event.on('SET_DATE_APPOINTMENT', setDate);
      Event.on('SET_TIME_APPOINTMENT', setTime);
      return () => {
        Event.off('SET_DATE_APPOINTMENT', setDate);
        Event.off('SET_TIME_APPOINTMENT', setTime);
        Event.emit('CLOSE_APPOINTMENT_TIME');
        Event.emit('CLOSE_APPOINTMENT_CALENDAR');
        Event.emit('RESET_APPOINTMENT_TIME');
        Event.emit('RESET_APPOINTMENT_CALENDAR');
        dispatch(closeModalDoctorProfile());
      };
    }, [dispatch]),
  );

  const timeZone = zonesOf(times);
  return {
    openCalendar: () =>
      Event.emit('OPEN_APPOINTMENT_CALENDAR', {
        initialValue: { dateTable, selectDay: day, earliest: calculateDefaultDay(bookingHours) },
      }),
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
    openProfile: () => {
      dispatch(setCurrentDoctorProfile(doctor ?? false));
      dispatch(openModalDoctorProfile());
    },
  };
};
