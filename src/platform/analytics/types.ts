import type { Outcome } from '../outcome';

export interface Analytics {
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<Outcome>;
  logEvent(name: string, values?: Record<string, unknown>): Promise<Outcome>;
  setUserId(id: string | null): Promise<Outcome>;
  setUserProperty(name: string, value: string | null): Promise<Outcome>;
}
