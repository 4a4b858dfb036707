import type { Outcome } from '@/platform/outcome';

/** Whose device a crash report came from. */
export interface CrashReports {
  setUserId(id: string): Promise<Outcome>;
  setAttribute(name: string, value: string): Promise<Outcome>;
}
