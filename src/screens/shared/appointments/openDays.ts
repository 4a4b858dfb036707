import type { DateTable } from '@/services/types/appointment';
import { dayjs } from '@/utils/date';

type Days = NonNullable<DateTable['date_list']>;

/** On which the doctor can't be booked. Days that the hospital does not name are open. */
export const closedDays = (days: Days): string[] =>
  days.filter(({ status }) => status !== true).map(({ date }) => date);

/** The first day that can be booked, from this one to the end of its month, and none before the `earliest`. */
export const firstOpenDay = (from: string, days: Days, earliest = from): string | undefined => {
  const closed = closedDays(days);
  const first = dayjs.utc(from);
  return Array.from({ length: first.daysInMonth() - first.date() + 1 }, (_, later) =>
    first.add(later, 'day').format('YYYY-MM-DD'),
  ).find((day) => day >= earliest && !closed.includes(day));
};
