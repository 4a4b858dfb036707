/** What the server's refusal of a login means to the person. */
export const LOGIN_ERRORS = { LOGIN_USER_INACTIVE: 'common.error.accountSuspended' };
