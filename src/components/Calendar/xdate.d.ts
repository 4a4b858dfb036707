/** The dates that the calendar package computes with. It takes its names of months and days from them. */
declare module 'xdate' {
  const dates: { locales: Record<string, object>; defaultLocale: string };
  export default dates;
}
