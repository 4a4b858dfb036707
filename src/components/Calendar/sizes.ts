/** Wide and high enough for a thumb, whatever the circle or square inside measures. */
export const TARGET = 44;
export const WEEK_ROW_HEIGHT = 32;
/** Months have four to six weeks: what stands below the calendar must not move. */
export const DAYS_HEIGHT = 6 * TARGET;
export const CUSTOM_HEADER_PADDING = 16;

/** What the calendars measure, for whoever keeps their place while they load. */
export const HEIGHT = {
  Default: TARGET + WEEK_ROW_HEIGHT + DAYS_HEIGHT,
  CustomCalendar: TARGET + 2 * CUSTOM_HEADER_PADDING + WEEK_ROW_HEIGHT + DAYS_HEIGHT + 2,
};
