import { useCallback, useEffect, useRef, useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import { hospitalOf, isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { doctorsService } from '@/services/doctorsService';
import type { DateTable, Doctor, TimeSlot, TimeTable } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { setCurrentDoctorProfile } from '@/store/user';
import { calculateDefaultDay, firstDay, monthOf, pathOf } from './days';

type Times = NonNullable<TimeTable['times_list']>;

interface Options {
  /** Whether the doctor can be booked here at all. */
  canBook: boolean;
  isEdit: boolean;
}

const both = async (...replies: (Promise<ApiResult> | false)[]): Promise<ApiResult> =>
  (await Promise.all(replies)).find((reply) => reply && !reply.success) || { success: true, data: undefined };

/** The day of the visit with its free times, and the doctor. */
export const useDayAndTimes = ({ canBook, isEdit }: Options) => {
  const { read } = useBooking();
  const dispatch = useAppDispatch();
  const request = useRequest();
  const [path] = useState(() => pathOf(read()));
  const [day, setDay] = useState<string>();
  const [slot, setSlot] = useState<TimeSlot>();
  const [times, setTimes] = useState<Times>([]);
  const [bookingHours, setBookingHours] = useState<number>();
  const [dateTable, setDateTable] = useState<NonNullable<DateTable['date_list']>>([]);
  const [doctor, setDoctor] = useState<Doctor>();
  const [hasFailed, setFailed] = useState(false);
  const latestHours = useRef<number>(undefined);

  const askForTimes = useCallback(
    (of: string): Promise<ApiResult<TimeTable>> => {
      const booking = read();
      const { item_5, item_6, item_7 } = booking;
      if (path === 'sso') {
        return doctorsService.GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY(hospitalOf(booking)?.key ?? '', of);
      }
      if (path === 'doctor') {
        return doctorsService.GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID((typeof item_7 === 'object' && item_7.id) || '', of);
      }
      const clinic = isChosen(item_5) ? item_5 : item_6;
      return doctorsService.GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID((isChosen(clinic) && clinic.id) || '', of);
    },
    [path, read],
  );

  /** Takes note of how far ahead a visit must be booked, and says so when that has changed. */
  const hasNewHours = useCallback((hours?: number): boolean => {
    if (hours === undefined || hours === latestHours.current) return false;
    latestHours.current = hours;
    setBookingHours(hours);
    return true;
  }, []);

  /** Times of another day must never stand under this one: they go before the new ones come. */
  const change = useCallback(
    async (next: string): Promise<ApiResult<TimeTable>> => {
      setDay(next);
      setSlot(undefined);
      setTimes([]);
      const reply = await askForTimes(next);
      return reply.success && !reply.data?.times_list ? { success: false } : reply;
    },
    [askForTimes],
  );

  const loadTimes = useCallback(
    async (next: string, isFirst = false): Promise<ApiResult<TimeTable>> => {
      let reply = await change(next);
      if (reply.success && path !== 'doctor' && hasNewHours(reply.data.advance_booking_hours)) {
        const allowed = calculateDefaultDay(reply.data.advance_booking_hours);
        // A day that the person has picked gives way only when it is too early.
        if (allowed && (isFirst ? allowed !== next : allowed > next)) reply = await change(allowed);
      }
      if (reply.success) setTimes(reply.data.times_list ?? []);
      return reply;
    },
    [change, hasNewHours, path],
  );

  /** Without it the calendar allows every day, and the times tell which are free. */
  const loadDates = useCallback(
    async (begin_date: string) => {
      const { item_7 } = read();
      const id = (typeof item_7 === 'object' && item_7.id) || '';
      const reply = await doctorsService.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID(id, { begin_date });
      if (!reply.success) return false;
      setDateTable(reply.data?.date_list ?? []);
      return hasNewHours(reply.data?.advance_booking_hours);
    },
    [read, hasNewHours],
  );

  const getDoctorById = useCallback(async (): Promise<ApiResult<Doctor>> => {
    const { item_7 } = read();
    const reply = await doctorsService.GET_DOCTOR_BY_ID((typeof item_7 === 'object' && item_7.id) || '');
    if (reply.success && reply.data) {
      setDoctor(reply.data);
      dispatch(setCurrentDoctorProfile(reply.data as never));
    }
    return reply;
  }, [read, dispatch]);

  /** One question at a time, and what does not come can be asked for again. */
  const ask = useCallback(
    async (load: () => Promise<ApiResult>) => {
      const reply = await request(load);
      if (reply) setFailed(!reply.success);
    },
    [request],
  );

  const isOpened = useRef(false);
  useEffect(() => {
    if (isOpened.current) return;
    isOpened.current = true;
    const setUpFirstTimeValue = async (): Promise<ApiResult> => {
      const first = firstDay(path, read(), isEdit);
      if (path !== 'doctor') return loadTimes(first, true);
      setDay(first);
      // An appointment may also move to an earlier day of its month.
      await loadDates(isEdit ? monthOf(first) : first);
      const start = calculateDefaultDay(latestHours.current) ?? first;
      if (monthOf(start) !== monthOf(first)) await loadDates(monthOf(start));
      return loadTimes(start);
    };
    void ask(() => both(path === 'doctor' && getDoctorById(), canBook && setUpFirstTimeValue()));
  }, [path, isEdit, canBook, read, ask, loadTimes, loadDates, getDoctorById]);

  /** Whoever confirms the day that is chosen already keeps the time. */
  const askFor = async (next: string, load: () => Promise<ApiResult>) => {
    if (next !== day || hasFailed) await ask(load);
  };

  return {
    path,
    day,
    slot,
    setSlot,
    times,
    bookingHours,
    dateTable,
    doctor,
    getDoctorById,
    hasFailed,
    retry: () =>
      void ask(() => both(path === 'doctor' && !doctor && getDoctorById(), !!day && !slot && loadTimes(day))),
    /** From the calendar on the screen. */
    handleSelectDayFromCalendar: (next: string) => askFor(next, () => loadTimes(next)),
    /** From the calendar of the doctor's days. */
    handleSelectDate: (next: string) =>
      askFor(next, async () => {
        const hasChanged = await loadDates(monthOf(next));
        const allowed = hasChanged && calculateDefaultDay(latestHours.current);
        return loadTimes(allowed && allowed > next ? allowed : next);
      }),
  };
};
