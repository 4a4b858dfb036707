import { type Booking, hospitalOf, isChosen } from '@/screens/shared/appointments/booking';
import type { Doctor, TimeOfDay, TimeTable } from '@/services/types/appointment';
import { dayAtHospital, dayjs, hospitalNow } from '@/utils/date';

const DAY = 'YYYY-MM-DD';
const HOURS_A_DAY = 24;

type Times = NonNullable<TimeTable['times_list']>;

/** Whose timetable counts: the doctor of social security, whoever of the clinic is free, or the chosen doctor. */
export type Path = 'sso' | 'clinic' | 'doctor';

export const pathOf = ({ item_4, item_7 }: Booking): Path => {
  if (item_4 === 'SSO') return 'sso';
  return item_7 === 'NoneDoctor' ? 'clinic' : 'doctor';
};

export const doctorOf = ({ item_7 }: Booking): Doctor | undefined => (typeof item_7 === 'object' ? item_7 : undefined);

export const today = (): string => hospitalNow().format(DAY);
export const dayAfter = (day: string): string => dayjs.utc(day).add(1, 'day').format(DAY);

/** The day that shows first, before any timetable has been seen. */
export const firstDay = (path: Path, booking: Booking): string => {
  // An appointment that is moved starts from its own day: whoever changes the time alone keeps it.
  const own = dayAtHospital(booking.appointmentAt);
  if (own) return bookableFrom(own);
  // The hospital makes a record for a new patient overnight. Social security knows its patients.
  const isNew = isChosen(booking.otherPatient) || !isChosen(hospitalOf(booking)?.patient);
  return isNew && path !== 'sso' ? dayAfter(today()) : today();
};

/** The first day that can be booked so many hours ahead. */
export const calculateDefaultDay = (hours?: number | null): string =>
  hours && hours >= HOURS_A_DAY
    ? hospitalNow()
        .add(Math.round(hours / HOURS_A_DAY), 'day')
        .format(DAY)
    : today();

/** This day, or the first one after it that can be booked so many hours ahead. */
export const bookableFrom = (day: string, hours?: number | null): string => {
  const first = calculateDefaultDay(hours);
  return day > first ? day : first;
};

export const monthOf = (day: string): string => `${day.slice(0, 8)}01`;
export const nextMonth = (day: string): string => dayjs(monthOf(day)).add(1, 'month').format(DAY);

const ZONES: { id: number; value: TimeOfDay }[] = [
  { id: 1, value: 'morning' },
  { id: 2, value: 'afternoon' },
  { id: 3, value: 'evening' },
];

export const zonesOf = (times: Times) =>
  ZONES.map((zone) => ({ ...zone, active: times.some(({ time_of_day }) => time_of_day === zone.value) }));

export const filterTimeListByTimeOfDay = (times: Times, zone?: TimeOfDay) =>
  times.filter(({ time_of_day }) => time_of_day === zone).map(({ time_slots }) => time_slots ?? []);
