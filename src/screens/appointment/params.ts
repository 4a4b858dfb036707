/** What each screen of the booking area takes. */
export interface AppointmentParams {
  AppointmentStack: undefined;
}
