const HOUR = 60 * 60 * 1000;

/** "YYYY-MM-DD" of a moment on the hospitals' calendar, wherever this machine stands. */
export const dayOf = (moment: number): string => new Date(moment + 7 * HOUR).toISOString().slice(0, 10);

/** Everything that happens in the sandbox happens around today. */
export const day = (days = 0): string => dayOf(Date.now() + days * 24 * HOUR);

/** The instant of a time on the hospitals' clock, the way the servers write it. */
export const instantOf = (date: string, time: string): string => new Date(`${date}T${time}:00+07:00`).toISOString();

export const at = (days: number, time: string): string => instantOf(day(days), time);

export const minutesAgo = (minutes: number): string => new Date(Date.now() - minutes * 60 * 1000).toISOString();

/** A birth date that makes a person this old today. */
export const born = (years: number, monthAndDay = '01-15'): string =>
  `${new Date().getFullYear() - years}-${monthAndDay}`;

export const ageOf = (birthDate: string): { year: number; month: number; day: number } => {
  const birth = new Date(`${birthDate}T00:00:00`);
  const now = new Date();
  let months = (now.getFullYear() - birth.getFullYear()) * 12 + now.getMonth() - birth.getMonth();
  let days = now.getDate() - birth.getDate();
  if (days < 0) {
    months -= 1;
    days += new Date(now.getFullYear(), now.getMonth(), 0).getDate();
  }
  return { year: Math.floor(months / 12), month: months % 12, day: days };
};
