import { useCallback, useEffect, useRef, useState } from 'react';
import { isFree } from '@/components/modals/useAppointmentTime';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useRequest } from '@/hooks/useRequest';
import { type BookingRecord, clinicOf, hospitalOf } from '@/screens/shared/appointments/booking';
import { firstOpenDay } from '@/screens/shared/appointments/openDays';
import { doctorsService } from '@/services/doctorsService';
import type { DateTable, Doctor, TimeSlot, TimeTable } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { dayAtHospital } from '@/utils/date';
import { bookableFrom, dayAfter, doctorOf, firstDay, monthOf, nextMonth, pathOf, today } from './days';

type Times = NonNullable<TimeTable['times_list']>;

const MONTHS_AHEAD = 3;
/** From one evening over a weekend. */
const MORE_DAYS = 3;

interface Options {
  /** Of the booking, or of the appointment that is being moved. */
  read: BookingRecord['read'];
  /** Whether the doctor can be booked here at all. */
  canBook: boolean;
}

/** Whether any time of the day can still be booked. */
const hasTime = ({ times_list }: TimeTable, selectDay: string, bookingHours = 0): boolean =>
  !!times_list?.some(({ time_slots }) =>
    time_slots?.some((slot) =>
      isFree({ ...slot, is_available: slot.is_available !== false }, { selectDay, bookingHours }),
    ),
  );

const both = async (...replies: (Promise<ApiResult> | false)[]): Promise<ApiResult> =>
  (await Promise.all(replies)).find((reply) => reply && !reply.success) || { success: true, data: undefined };

/** The day of the visit with its free times, and the doctor. */
export const useDayAndTimes = ({ read, canBook }: Options) => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  const [path] = useState(() => pathOf(read()));
  const [doctorId] = useState(() => doctorOf(read())?.id ?? '');
  /** Of an appointment that is moved: it shows also where nothing is free on it. Another day is the person's choice. */
  const [ownDay] = useState(() => dayAtHospital(read().appointmentAt));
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
      if (path === 'doctor') return doctorsService.GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID(doctorId, of);
      return path === 'sso'
        ? doctorsService.GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY(hospitalOf(read())?.key ?? '', of)
        : doctorsService.GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID(clinicOf(read())?.id ?? '', of);
    },
    [path, doctorId, read],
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
    async (next: string): Promise<ApiResult<TimeTable>> => {
      let reply = await change(next);
      if (reply.success && path !== 'doctor' && hasNewHours(reply.data.advance_booking_hours)) {
        const allowed = bookableFrom(next, reply.data.advance_booking_hours);
        if (allowed !== next) reply = await change(allowed);
      }
      if (reply.success) setTimes(reply.data.times_list ?? []);
      return reply;
    },
    [change, hasNewHours, path],
  );

  /** Without it the calendar allows every day, and the times tell which are free. */
  const loadDates = useCallback(
    async (begin_date: string) => {
      const reply = await doctorsService.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID(doctorId, { begin_date });
      if (!reply.success) return { days: [], hasNewHours: false };
      const days = reply.data?.date_list ?? [];
      setDateTable(days);
      return { days, hasNewHours: hasNewHours(reply.data?.advance_booking_hours) };
    },
    [doctorId, hasNewHours],
  );

  /** The first day from this one on that the doctor has open, if there is one as far ahead as anybody can book. */
  const findOpenDay = useCallback(
    async (from: string): Promise<string | undefined> => {
      let day = from;
      for (let month = 0; month < MONTHS_AHEAD; month += 1) {
        const { days } = await loadDates(bookableFrom(monthOf(day)));
        const first = bookableFrom(day, latestHours.current);
        if (first === ownDay) return first;
        const open = monthOf(first) === monthOf(day) && firstOpenDay(first, days);
        if (open) return open;
        day = bookableFrom(nextMonth(day), latestHours.current);
      }
      // The calendar opens on the page of the day that shows.
      await loadDates(bookableFrom(monthOf(from)));
      return undefined;
    },
    [loadDates, ownDay],
  );

  const getDoctorById = useCallback(async (): Promise<ApiResult<Doctor>> => {
    const reply = await doctorsService.GET_DOCTOR_BY_ID(doctorId);
    if (reply.success && reply.data) setDoctor(reply.data);
    return reply;
  }, [doctorId]);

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
    /** In the evening none of today's times is left, and the next day may be closed. */
    const setUpFirstTimeValue = async (from: string, daysToTry = MORE_DAYS): Promise<ApiResult> => {
      setDay(from);
      const first = path === 'doctor' ? await findOpenDay(from) : from;
      const reply = await loadTimes(first ?? from);
      const hours = latestHours.current;
      if (!first || !reply.success || !daysToTry) return reply;
      const shown = bookableFrom(first, hours);
      if (shown === ownDay || hasTime(reply.data, shown, hours)) return reply;
      return setUpFirstTimeValue(dayAfter(shown), daysToTry - 1);
    };
    void ask(() => both(path === 'doctor' && getDoctorById(), canBook && setUpFirstTimeValue(firstDay(path, read()))));
  }, [path, canBook, read, ownDay, ask, loadTimes, findOpenDay, getDoctorById]);

  /** Whoever confirms the day that is chosen already keeps the time. */
  const askFor = async (next: string, load: () => Promise<ApiResult>) => {
    if (next !== day || hasFailed) await ask(load);
  };

  /** The times of the chosen day as they are now, or of the first one that is still ahead. */
  const loadAgain = () =>
    ask(async () => {
      const next = bookableFrom(day ?? today(), latestHours.current);
      if (path === 'doctor' && day && monthOf(next) !== monthOf(day)) await loadDates(monthOf(next));
      return loadTimes(next);
    });

  const leavePast = () => day && day < today() && loadAgain();
  useOnReturn(leavePast, leavePast);

  return {
    path,
    day,
    slot,
    /** The screen may have stood open for hours since the time was chosen. */
    confirmWith: async (send: (day: string, slot: TimeSlot) => Promise<void>) => {
      if (!day || !slot) return;
      if (isFree(slot, { selectDay: day, bookingHours: bookingHours ?? 0 })) {
        await send(day, slot);
        return;
      }
      await loadAgain();
      dispatch(tellFailure({ title: 'app.timeIsOver.title', description: 'app.timeIsOver.detail' }));
    },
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
        const dates = await loadDates(monthOf(next));
        return loadTimes(dates.hasNewHours ? bookableFrom(next, latestHours.current) : next);
      }),
  };
};
