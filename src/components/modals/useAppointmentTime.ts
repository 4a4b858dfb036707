import { type RefObject, useEffect, useState } from 'react';
import type { TimeOfDay, TimeSlot } from '@/services/types/appointment';
import { dayjs, hospitalNow } from '@/utils/date';
import { type AppEvents, Event } from '@/utils/Event';
import type { SheetHandle } from './sheetTypes';

export interface Zone {
  id: number;
  value: TimeOfDay;
  active?: boolean;
}

interface TimeChoice {
  timeZone?: Zone[];
  /** What shows where there are no zones to choose from. */
  timeArray?: TimeSlot[][];
  timeList?: { time_of_day: TimeOfDay; time_slots?: TimeSlot[] | null }[];
  selectDay?: string;
  /** The end of a slot must lie at least so many hours ahead. */
  bookingHours?: number | null;
  type?: 'tele';
}

/** Whether a slot can still be booked now. */
export const isFree = ({ is_available, time_to }: TimeSlot, { selectDay, bookingHours }: TimeChoice): boolean => {
  if (is_available !== true) return false;
  if (bookingHours === undefined) return true;
  return !dayjs.utc(`${selectDay} ${time_to}`).isBefore(hospitalNow().add(bookingHours ?? 0, 'hour'));
};

/** The first part of the day that has a time left. */
const firstZone = (choice: TimeChoice): TimeOfDay | undefined => {
  const active = (choice.timeZone ?? []).filter((zone) => zone.active).map(({ value }) => value);
  const hasFree = (zone: TimeOfDay) =>
    choice.timeList?.some(
      ({ time_of_day, time_slots }) => time_of_day === zone && time_slots?.some((slot) => isFree(slot, choice)),
    );
  return active.find(hasFree) ?? active[0];
};

export const useAppointmentTime = (sheetRef: RefObject<SheetHandle | null>) => {
  const [choice, setChoice] = useState<TimeChoice>({});
  const [zone, setZone] = useState<TimeOfDay>();
  const [slot, setSlot] = useState<TimeSlot>();

  useEffect(() => {
    const open = ({ initialValue }: AppEvents['OPEN_APPOINTMENT_TIME']) => {
      if (initialValue && Object.keys(initialValue).length) {
        const next = initialValue as TimeChoice;
        setChoice(next);
        setZone(firstZone(next));
      }
      setSlot(undefined);
      sheetRef.current?.present();
    };
    const close = () => sheetRef.current?.close();
    const reset = () => setSlot(undefined);
    Event.on('OPEN_APPOINTMENT_TIME', open);
    Event.on('CLOSE_APPOINTMENT_TIME', close);
    Event.on('RESET_APPOINTMENT_TIME', reset);
    return () => {
      Event.off('OPEN_APPOINTMENT_TIME', open);
      Event.off('CLOSE_APPOINTMENT_TIME', close);
      Event.off('RESET_APPOINTMENT_TIME', reset);
    };
  }, [sheetRef]);

  const { timeZone, timeArray = [], timeList = [] } = choice;
  const shown = timeZone
    ? timeList.filter(({ time_of_day }) => time_of_day === zone).map(({ time_slots }) => time_slots ?? [])
    : timeArray;

  return {
    isTele: choice.type === 'tele',
    zones: timeZone,
    zone,
    setZone,
    slots: shown.flat().map((one) => ({ ...one, isFree: isFree(one, choice) })),
    slot,
    setSlot,
    confirm: () => {
      // Whoever opened the sheet takes no slot for an answer too.
      Event.emit('SET_TIME_APPOINTMENT', slot);
      sheetRef.current?.close();
    },
    /** The choice goes only when it is out of sight. */
    onChange: (position: number) => {
      if (position === -1) Event.emit('RESET_APPOINTMENT_TIME');
    },
  };
};
