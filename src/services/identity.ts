import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import type { User } from './types/core';

/** Tells analytics and crash reports whose device this is. */
export const identify = async ({ uuid, profile }: User): Promise<void> => {
  await analytics.setUserId(uuid);
  await crashReports.setUserId(uuid);
  if (profile?.gender) await analytics.setUserProperty('vt_gender', profile.gender);
  if (profile?.preferred_language) {
    await analytics.setUserProperty('vt_preferred_language', profile.preferred_language);
  }
  if (profile?.mobile_no) await crashReports.setAttribute('vt_mobile_no', profile.mobile_no);
  if (profile?.email) await crashReports.setAttribute('vt_email', profile.email);
};

const TOLD_TO_ANALYTICS = ['vt_gender', 'vt_preferred_language', 'vt_account_group', 'vt_account_key'];
const TOLD_TO_CRASH_REPORTS = ['vt_mobile_no', 'vt_email'];

/** What they report from now on is nobody's, until somebody signs in. */
export const forgetIdentity = (): Promise<unknown> =>
  Promise.all([
    analytics.setUserId(null),
    crashReports.setUserId(''),
    ...TOLD_TO_ANALYTICS.map((name) => analytics.setUserProperty(name, null)),
    ...TOLD_TO_CRASH_REPORTS.map((name) => crashReports.setAttribute(name, '')),
  ]);
