import {
  EntityTypes,
  type ExpoCalendar,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';
import type { Outcome } from '../outcome';
import type { CalendarEntry, DeviceCalendar } from './types';

export type { CalendarEntry, DeviceCalendar } from './types';

/** These two are missing from the package's types for a browser. */
type Choice = ExpoCalendar & { allowsModifications?: boolean; isPrimary?: boolean };

/** Android has no default calendar: the owner's own one comes closest. */
const chooseCalendar = async (): Promise<ExpoCalendar | undefined> => {
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const calendars: Choice[] = await getCalendars(EntityTypes.EVENT);
  const writable = calendars.filter(({ allowsModifications }) => allowsModifications);
  return writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
};

/** An iPhone lets an app add entries without showing it the others; Android knows only both. */
const TO_ADD_ONLY = true;

const withCalendar = async (act: (calendar: ExpoCalendar) => Promise<unknown>): Promise<Outcome> => {
  try {
    if (!(await requestCalendarPermissions(TO_ADD_ONLY)).granted) return 'denied';
    const calendar = await chooseCalendar();
    if (!calendar) return 'unavailable';
    await act(calendar);
    return 'done';
  } catch (error) {
    console.warn('The calendar did not answer:', error instanceof Error ? error.message : error);
    return 'unavailable';
  }
};

export const deviceCalendar: DeviceCalendar = {
  prepare: async () => (Platform.OS === 'android' ? withCalendar(async () => undefined) : 'done'),
  add: ({ title, start, end }: CalendarEntry) =>
    withCalendar((calendar) => calendar.createEvent({ title, startDate: new Date(start), endDate: new Date(end) })),
};
