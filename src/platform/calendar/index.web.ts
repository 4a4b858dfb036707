import { download } from '../download';
import { calendarFile } from './calendarFile';
import type { DeviceCalendar } from './types';

export type { CalendarEntry, DeviceCalendar } from './types';

/** A page reaches no calendar: the entry comes as a file that the person's calendar opens. */
export const deviceCalendar: DeviceCalendar = {
  prepare: async () => 'done',
  async add(entry) {
    try {
      download(new Blob([calendarFile(entry)], { type: 'text/calendar' }), 'appointment.ics');
      return 'done';
    } catch {
      return 'unavailable';
    }
  },
};
