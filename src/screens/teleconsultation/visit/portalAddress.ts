import type { UserState } from '@/store/user';

interface Way {
  isTelemedicine: boolean;
  base?: string;
  ombrixUser: UserState['ombrixUser'];
  language: string;
}

/** Where the portal opens. Whoever brings no way in finds its front page. */
export const portalAddress = ({ isTelemedicine, base = '', ombrixUser, language }: Way): string => {
  const { authCode, uri } = ombrixUser || {};
  if (isTelemedicine && authCode) return `${base}?source=QAR_SSO&code=${authCode}&source_application=vitaro`;
  // Both ampersands belong to the address.
  if (!isTelemedicine && uri) return `${uri}&&language=${language}`;
  return base;
};
