import type { Outcome } from '../outcome';

export interface CrashReports {
  /** Whose device it is, for every later report. */
  setUserId(id: string): Promise<Outcome>;
  setAttribute(name: string, value: string): Promise<Outcome>;
  /** Tells of an error that the app has survived. */
  recordError(error: Error): Promise<Outcome>;
}
