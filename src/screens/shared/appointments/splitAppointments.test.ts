import type { Appointment } from '@/services/types/appointment';
import { hospitalNow } from '@/utils/date';
import { splitAppointments } from './splitAppointments';

const appointment = (id: number, days: number, hour: number, key = 'APPROVED'): Appointment => ({
  appointment_id: id,
  appointment_at: `${hospitalNow().add(days, 'day').hour(hour).format('YYYY-MM-DDTHH')}:00:00+07:00`,
  status: { key },
});

test('today stays to come until midnight, what was cancelled is history, and each list starts nearest to now', () => {
  const { upcoming, past } = splitAppointments([
    appointment(1, 5, 9),
    appointment(2, 0, 0),
    appointment(3, -1, 23),
    appointment(4, 7, 9, 'CANCELLED'),
    appointment(5, -30, 9),
    { appointment_id: 6 },
    appointment(7, 1, 8),
  ]);
  expect(upcoming.map(({ appointment_id }) => appointment_id)).toEqual([2, 7, 1, 6]);
  expect(past.map(({ appointment_id }) => appointment_id)).toEqual([4, 3, 5]);
});
