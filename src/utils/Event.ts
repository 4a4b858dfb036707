import type { VisitNews } from '@/app/controls/followVisit';
import type { TimeSlot } from '@/services/types/appointment';
import type { ApiFailure, Id } from '@/services/types/core';
import type { VisitPlace } from '@/services/types/teleconsultation';

export interface HttpErrorEvent {
  error: ApiFailure;
  payload: { config: unknown; url: string; params?: unknown; authService?: { authKey?: string } };
}

/** Every event of the app with what it carries. Events that carry nothing are `undefined`. */
export interface AppEvents {
  SUBSCRIBE_MESSAGING: unknown;
  UNSUBSCRIBE_MESSAGING: unknown;
  NEW_HTTP_ERROR: HttpErrorEvent;
  QAR_HTTP_ERROR: HttpErrorEvent;
  /** The central sign-in service renews no token of this session any more. */
  SIGN_IN_ENDED: undefined;
  FORCE_LOGOUT: undefined;
  /** The hospital has something new to say, while the person looks at the app. */
  HOSPITAL_NEWS: undefined;
  GET_SMARTNAVIGATE: undefined;
  GET_COUNT_NOTIFICATION: undefined;
  RESET_PAYMENT_HISTORY: undefined;
  MODE_QAR: boolean | undefined;
  OPEN_ANNOUNCEMENT: undefined;
  OPEN_FAMILY_BOTTOMSHEET: undefined;
  CLOSE_FAMILY_BOTTOMSHEET: undefined;
  OPEN_APPOINTMENT_CALENDAR: { initialValue: Record<string, unknown> };
  CLOSE_APPOINTMENT_CALENDAR: undefined;
  RESET_APPOINTMENT_CALENDAR: undefined;
  SET_DATE_APPOINTMENT: string | undefined;
  OPEN_APPOINTMENT_TIME: { initialValue: Record<string, unknown>; type?: 'tele' };
  CLOSE_APPOINTMENT_TIME: undefined;
  RESET_APPOINTMENT_TIME: undefined;
  SET_TIME_APPOINTMENT: TimeSlot | undefined;
  UPDATE_APPOINTMENT_ID: Id;
  OPEN_CANCELORDER_BOTTOMSHEET: undefined;
  CLOSE_CANCELORDER_BOTTOMSHEET: undefined;
  CREATE_NEW_VISIT: {
    clinic_data: { id: Id; [field: string]: unknown };
    account_id: Id;
    doctor_id?: Id;
    patient_symptom?: string;
    symptom_id?: Id;
    photos?: unknown[];
    /** The same photos by the phone's own numbers: each upload gives them other ones. */
    photo_ids?: number[];
    /** The person knows that an open visit is given up for it. */
    givesUpPlace?: boolean;
  };
  GET_SITE_CONFIG: Id;
  CONNECT_MQTT: VisitPlace;
  TRANSFERS_NEW_MQTT: VisitPlace;
  /** What the screens and the connection have to say of the visit. */
  VISIT_NEWS: VisitNews;
  CLOSE_VISIT: { disconnectType?: string; navigateHome?: boolean; clearSession?: boolean; clearVisit?: boolean };
  CLOSE_CONFERENCES: undefined;
  VISIT_MESSAGES: { topic: string; message: unknown };
  VISIT_MESSAGES_STATE: { topic: string; message: unknown };
  NEW_CHAT_MESSAGE: { message: unknown; packet: unknown; topic: string };
  SET_RECEIVE_MEDICINE: undefined;
}

export type EventName = keyof AppEvents;
type Listener<N extends EventName> = (payload: AppEvents[N]) => void;
type AnyListener = (...payload: unknown[]) => void;

const listeners = new Map<EventName, AnyListener[]>();

const on = <N extends EventName>(name: N, listener: Listener<N>): void => {
  listeners.set(name, [...(listeners.get(name) ?? []), listener as AnyListener]);
};

/** Without a listener, every listener of the name goes, whoever added it. */
const off = <N extends EventName>(name: N, listener?: Listener<N>): void => {
  if (!listener) listeners.delete(name);
  else
    listeners.set(
      name,
      (listeners.get(name) ?? []).filter((one) => one !== listener),
    );
};

const once = <N extends EventName>(name: N, listener: Listener<N>): void => {
  const first = ((payload: AppEvents[N]) => {
    off(name, first);
    listener(payload);
  }) as Listener<N>;
  on(name, first);
};

/** Returns after every listener has run. */
const emit = <N extends EventName>(
  name: N,
  ...payload: undefined extends AppEvents[N] ? [payload?: AppEvents[N]] : [payload: AppEvents[N]]
): void => {
  for (const listener of listeners.get(name) ?? []) listener(...payload.slice(0, 1));
};

export const Event = Object.freeze({ on, once, off, emit });
