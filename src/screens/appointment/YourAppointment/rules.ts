import type { Appointment } from '@/services/types/appointment';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';

/** From where the person has come. */
export interface Entry {
  isCreateAppointment?: boolean;
  isCurrentAppointment?: boolean;
  isCardSmartNavigation?: boolean;
  isNotificationAppointment?: boolean;
  isHistoryAppointment?: boolean;
}

/** The hospital's system knows the appointment by a number; without one it can't be confirmed or moved. */
const hasNumber = ({ appointment_no }: Appointment): boolean => typeof appointment_no === 'string' && !!appointment_no;

const mainAction = (record: Appointment, entry: Entry): 'change' | 'history' | undefined => {
  if (!entry.isCreateAppointment && hasNumber(record) && record.is_can_change === true) return 'change';
  if (record.status?.key !== 'CONFIRMED' && !entry.isNotificationAppointment) return 'history';
  return undefined;
};

const link = ({ is_can_cancel, vn }: Appointment, entry: Entry): 'home' | 'cancel' | undefined => {
  if (entry.isCreateAppointment || is_can_cancel !== true) return 'home';
  return vn ? undefined : 'cancel';
};

const keep = ({ status }: Appointment): 'calendar' | 'picture' | undefined => {
  if (status?.key === 'CONFIRMED') return 'picture';
  return status?.key === 'CANCELLED' ? undefined : 'calendar';
};

/** What the person can do with the appointment. One from the past is only there to be read. */
export const actionsFor = (record: Appointment, entry: Entry) => ({
  ...(!entry.isHistoryAppointment && {
    main: mainAction(record, entry),
    link: link(record, entry),
    keep: keep(record),
  }),
  confirm: hasNumber(record) && record.is_can_confirm === true,
});

const GRACE_MINUTES = 30;

/** Whether it is too late to confirm; nothing when the record names no time. Social security grants no delay. */
export const isConfirmOver = ({ appointment_at, med_right }: Appointment): boolean | undefined => {
  const at = readDate(appointment_at);
  if (!at) return undefined;
  const deadline = med_right?.key === 'SSO' ? at : at.add(GRACE_MINUTES, 'minute');
  return serverNow() >= deadline.valueOf();
};
