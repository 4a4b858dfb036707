import type { Appointment } from '@/services/types/appointment';
import { dayAtHospital, hospitalNow, readDate } from '@/utils/date';

const timeOf = ({ appointment_at }: Appointment): number => readDate(appointment_at)?.valueOf() ?? Infinity;

/** Today's appointments are still to come, whatever the hour; cancelled ones are history at once. */
export const splitAppointments = (appointments: Appointment[], today = hospitalNow().format('YYYY-MM-DD')) => {
  const isPast = ({ appointment_at, status }: Appointment) =>
    status?.key === 'CANCELLED' || (dayAtHospital(appointment_at) ?? today) < today;
  const inOrder = [...appointments].sort((one, other) => (timeOf(one) < timeOf(other) ? -1 : 1));
  return {
    upcoming: inOrder.filter((one) => !isPast(one)),
    past: inOrder.filter(isPast).reverse(),
  };
};
