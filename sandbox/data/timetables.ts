import type { DateTable, TimeOfDay, TimeSlot, TimeTable } from '@/services/types/appointment';
import { day } from '../time';

/** Who sees patients: a doctor, or whoever of a clinic is free. The same number always has the same week. */
export interface Schedule {
  seed: number;
  /** On which days of the week, from Sunday (0). */
  weekdays: number[];
  periods: TimeOfDay[];
  advance_booking_hours: number;
}

const HOURS: Record<TimeOfDay, [from: number, to: number]> = {
  morning: [8.5, 12],
  afternoon: [13, 16.5],
  evening: [17, 20],
};

const WEEKS = [
  [1, 2, 3, 4, 5, 6],
  [1, 3, 5],
  [2, 4, 6],
  [1, 2, 4, 5],
  [0, 3, 6],
];

export const doctorsWeek = (doctorId: number): Schedule => ({
  seed: doctorId,
  weekdays: WEEKS[doctorId % WEEKS.length],
  periods: doctorId % 3 === 0 ? ['morning', 'afternoon'] : doctorId % 3 === 1 ? ['afternoon', 'evening'] : ['morning'],
  advance_booking_hours: doctorId % 7 === 1 ? 48 : 2,
});

export const clinicsWeek = (clinicId: number): Schedule => ({
  seed: clinicId,
  weekdays: [0, 1, 2, 3, 4, 5, 6],
  periods: ['morning', 'afternoon', 'evening'],
  advance_booking_hours: 2,
});

export const socialSecurityWeek = (hospitalId: number): Schedule => ({
  seed: hospitalId,
  weekdays: [1, 2, 3, 4, 5],
  periods: ['morning', 'afternoon'],
  advance_booking_hours: 24,
});

const weekdayOf = (date: string): number => new Date(`${date}T00:00:00`).getDay();

const clock = (hour: number): string => `${String(Math.floor(hour)).padStart(2, '0')}:${hour % 1 ? '30' : '00'}`;

/** A slot's number says its time: 930 begins at half past nine. */
const slotAt = (hour: number, date: string, seed: number): TimeSlot => ({
  id: Number(clock(hour).replace(':', '')),
  time_from: clock(hour),
  time_to: clock(hour + 0.5),
  is_available: (Number(date.slice(-2)) * 7 + hour * 2 + seed) % 4 !== 0,
});

export const timeOfSlot = (id: unknown): string | undefined => {
  const [, hour, minute] = /^(\d{1,2})(00|30)$/.exec(String(id)) ?? [];
  return hour && `${hour.padStart(2, '0')}:${minute}`;
};

export const timeTableOf = ({ seed, weekdays, periods, advance_booking_hours }: Schedule, date: string): TimeTable => ({
  advance_booking_hours,
  datetable_display_days: 90,
  times_list: !weekdays.includes(weekdayOf(date))
    ? []
    : periods.map((time_of_day) => {
        const [from, to] = HOURS[time_of_day];
        return {
          time_of_day,
          time_slots: Array.from({ length: (to - from) * 2 }, (_, place) => slotAt(from + place / 2, date, seed)),
        };
      }),
});

/** From a day to the end of its month. */
export const dateTableOf = ({ weekdays, advance_booking_hours }: Schedule, begin = day()): DateTable => {
  const [year, month, first] = begin.split('-').map(Number);
  const last = new Date(year, month, 0).getDate();
  return {
    advance_booking_hours,
    datetable_display_days: 90,
    date_list: Array.from({ length: last - first + 1 }, (_, place) => {
      const date = `${begin.slice(0, 8)}${String(first + place).padStart(2, '0')}`;
      return { date, status: date >= day() && weekdays.includes(weekdayOf(date)) };
    }),
  };
};
