import type { CrashReports } from './types';

export type { CrashReports } from './types';

/** Nothing leaves the browser: the page keeps what the phone would send, for whoever wants to look. */
const log = { userId: '', attributes: {} as Record<string, string>, errors: [] as Error[] };
Object.assign(globalThis, { vitaroCrashReports: log });

export const crashReports: CrashReports = {
  async setUserId(id) {
    log.userId = id;
    return 'done';
  },
  async setAttribute(name, value) {
    log.attributes[name] = value;
    return 'done';
  },
  async recordError(error) {
    log.errors.push(error);
    return 'done';
  },
};
