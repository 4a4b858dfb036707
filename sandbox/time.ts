/** Everything that happens in the sandbox happens around today. */
const DAY = 24 * 60 * 60 * 1000;

const two = (value: number) => String(value).padStart(2, '0');

/** "YYYY-MM-DD" on this machine's calendar. */
export const day = (days = 0): string => {
  const date = new Date(Date.now() + days * DAY);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
};

/** The instant of a wall-clock time on this machine, the way the servers write it. */
export const at = (days: number, time: string): string => new Date(`${day(days)}T${time}:00`).toISOString();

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
