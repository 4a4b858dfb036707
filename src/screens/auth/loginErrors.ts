/** What the server's refusal of a login means to the person. */
export const LOGIN_ERRORS = {
  LOGIN_USER_INACTIVE: 'common.error.accountSuspended',
  /** In the words of the telemedicine brand's sign-in service. */
  USER_INACTIVE: 'common.error.accountSuspended',
};
