import { type RefObject, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { useRequest } from '@/hooks/useRequest';
import { doctorsService } from '@/services/doctorsService';
import type { DateTable } from '@/services/types/appointment';
import { useAppSelector } from '@/store';
import { getSteps } from '@/store/appointment';
import { hospitalNow } from '@/utils/date';
import { Event } from '@/utils/Event';

type Days = NonNullable<DateTable['date_list']>;

interface Opening {
  dateTable?: Days;
  selectDay?: string;
}

const today = () => hospitalNow().format('YYYY-MM-DD');

/** The first day of a month, or today in the current one. No month before it has a day left to book. */
export const firstDay = ({ year, month }: { year: number; month: number }): string => {
  const first = `${year}-${String(month).padStart(2, '0')}-01`;
  return first < today() ? today() : first;
};

export const useAppointmentCalendar = (sheetRef: RefObject<SheetHandle | null>) => {
  const { item_7: booked } = useAppSelector(getSteps);
  const request = useRequest();
  const [chosen, setChosen] = useState<string>();
  const [days, setDays] = useState<Days>([]);
  /** The calendar reads its days once: a new one is drawn for each table. */
  const [drawn, setDrawn] = useState(0);
  const day = chosen ?? today();

  useEffect(() => {
    const open = ({ initialValue }: { initialValue?: Opening }) => {
      if (initialValue && Object.keys(initialValue).length) setDays(initialValue.dateTable ?? []);
      // The day that the screen below shows, whatever was looked at here before.
      if (initialValue?.selectDay) setChosen(initialValue.selectDay);
      setDrawn((count) => count + 1);
      sheetRef.current?.present();
    };
    const close = () => sheetRef.current?.close();
    const reset = () => setChosen(undefined);
    Event.on('OPEN_APPOINTMENT_CALENDAR', open);
    Event.on('CLOSE_APPOINTMENT_CALENDAR', close);
    Event.on('RESET_APPOINTMENT_CALENDAR', reset);
    return () => {
      Event.off('OPEN_APPOINTMENT_CALENDAR', open);
      Event.off('CLOSE_APPOINTMENT_CALENDAR', close);
      Event.off('RESET_APPOINTMENT_CALENDAR', reset);
    };
  }, [sheetRef]);

  const changeMonth = async (month: { year: number; month: number }) => {
    const first = firstDay(month);
    const of = (typeof booked === 'object' && booked.id) || '';
    const reply = await request(() => doctorsService.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID(of, { begin_date: first }));
    if (reply?.success) {
      setDays(reply.data.date_list ?? []);
      setChosen(first);
    }
    // After a failure the calendar returns to the month of the chosen day.
    setDrawn((count) => count + 1);
  };

  return {
    day,
    drawn,
    today: today(),
    unavailable: days.filter(({ status }) => status !== true).map(({ date }) => date),
    choose: (date: string) => setChosen(date),
    changeMonth,
    confirm: () => {
      Event.emit('SET_DATE_APPOINTMENT', day);
      sheetRef.current?.close();
    },
  };
};
