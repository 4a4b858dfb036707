import type { CrashReports } from './types';

/** The browser sends no crash reports; the page keeps what they would say, for whoever wants to look. */
const identity: Record<string, string> = {};
Object.assign(globalThis, { vitaroCrashIdentity: identity });

export const crashReports: CrashReports = {
  async setUserId(id) {
    identity.userId = id;
    return 'done';
  },
  async setAttribute(name, value) {
    identity[name] = value;
    return 'done';
  },
};
