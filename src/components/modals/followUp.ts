/** What follows a sheet (the next sheet, a window, the logout) waits until it is on its way down. */
export const AFTER_CLOSE_MS = 200;
