import { type RefObject, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { useRequest } from '@/hooks/useRequest';
import { closedDays, firstOpenDay } from '@/screens/shared/appointments/openDays';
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
  /** Some doctors want to know days ahead. */
  earliest?: string;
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
  const [days, setDays] = useState<Days>([]);
  /** Nothing in a month without an open day. */
  const [chosen, setChosen] = useState<string | undefined>(today);
  /** Any day of the page that is open. */
  const [month, setMonth] = useState(today);
  const [earliest, setEarliest] = useState<string>();
  const unavailable = closedDays(days);
  const day = chosen && !unavailable.includes(chosen) ? chosen : undefined;

  useEffect(() => {
    const open = ({ initialValue }: { initialValue?: Opening }) => {
      if (initialValue && Object.keys(initialValue).length) setDays(initialValue.dateTable ?? []);
      // The day that the screen below shows, whatever was looked at here before.
      const shown = initialValue?.selectDay ?? today();
      setChosen(shown);
      setMonth(shown);
      setEarliest(initialValue?.earliest);
      sheetRef.current?.present();
    };
    const close = () => sheetRef.current?.close();
    const reset = () => setChosen(today());
    Event.on('OPEN_APPOINTMENT_CALENDAR', open);
    Event.on('CLOSE_APPOINTMENT_CALENDAR', close);
    Event.on('RESET_APPOINTMENT_CALENDAR', reset);
    return () => {
      Event.off('OPEN_APPOINTMENT_CALENDAR', open);
      Event.off('CLOSE_APPOINTMENT_CALENDAR', close);
      Event.off('RESET_APPOINTMENT_CALENDAR', reset);
    };
  }, [sheetRef]);

  const changeMonth = async (next: { year: number; month: number }) => {
    const first = firstDay(next);
    const of = (typeof booked === 'object' && booked.id) || '';
    const reply = await request(() => doctorsService.GET_DOCTOR_DATETABLE_BY_DOCTOR_ID(of, { begin_date: first }));
    if (!reply?.success) return;
    const list = reply.data.date_list ?? [];
    setDays(list);
    setMonth(first);
    setChosen(firstOpenDay(first, list, earliest));
  };

  return {
    day,
    /** Also one on which the doctor is away, as the day of a moved appointment may be: nothing else is marked then. */
    chosen,
    month,
    today: today(),
    unavailable,
    choose: setChosen,
    changeMonth,
    confirm: () => {
      if (!day) return;
      Event.emit('SET_DATE_APPOINTMENT', day);
      sheetRef.current?.close();
    },
  };
};
