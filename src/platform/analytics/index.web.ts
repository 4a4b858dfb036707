import type { Analytics } from './types';

export type { Analytics } from './types';

/** Nothing leaves the browser: the page keeps what the phone would send, for whoever wants to look. */
export interface AnalyticsLog {
  events: { name: string; values?: Record<string, unknown> }[];
  userId: string | null;
  properties: Record<string, string | null>;
}

const log: AnalyticsLog = { events: [], userId: null, properties: {} };
Object.assign(globalThis, { vitaroAnalytics: log });

export const analytics: Analytics = {
  async logScreenView(screen) {
    log.events.push({ name: 'screen_view', values: screen });
    return 'done';
  },
  async logEvent(name, values) {
    log.events.push({ name, values });
    return 'done';
  },
  async setUserId(id) {
    log.userId = id;
    return 'done';
  },
  async setUserProperty(name, value) {
    log.properties[name] = value;
    return 'done';
  },
};
