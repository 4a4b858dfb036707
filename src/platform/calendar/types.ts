import type { Outcome } from '../outcome';

export interface CalendarEntry {
  title: string;
  /** The instants, in ISO 8601. */
  start: string;
  end: string;
}

export interface DeviceCalendar {
  /**
   * Chooses where entries will go, on devices that leave this to the app; these ask for the permission now.
   * Elsewhere it does nothing.
   */
  prepare(): Promise<Outcome>;
  /** Asks for the permission if need be, and adds the entry without a reminder. It never rejects. */
  add(entry: CalendarEntry): Promise<Outcome>;
}
