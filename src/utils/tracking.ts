import { analytics } from '@/platform/analytics';

/** The hospital that the person has chosen, for everything that analytics learns from now on. */
export const setTrackingHospitalGA = async (group: string, key: string): Promise<void> => {
  await analytics.setUserProperty('vt_account_group', group);
  await analytics.setUserProperty('vt_account_key', key);
};

export const setTrackingEventGA = async (name: string, values?: Record<string, unknown>): Promise<void> => {
  await analytics.logEvent(name, values);
};
