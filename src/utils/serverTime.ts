/** By how much the server's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/** An answer names its second and has been on its way: less is no difference. */
const LEAST_MS = 3000;

/** Each answer of a server tells its time. `age`: the seconds for which a store on the way has held it. */
export const hearServerTime = (date?: unknown, age?: unknown): void => {
  const heard = Date.parse(String(date)) + (Number(age) || 0) * 1000 - Date.now();
  if (Math.abs(heard - ahead) >= LEAST_MS) ahead = Math.abs(heard) < LEAST_MS ? 0 : heard;
};

/**
 * Now, for whatever the server dates: how long a code or a bill is good, and what has come due. Many phones are set
 * minutes or hours wrong.
 */
export const serverNow = (): number => Date.now() + ahead;
