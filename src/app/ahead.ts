import { ROUTER_PATH } from '@/constants/routerPath';
import * as ScreensIndex from '@/screens';

const { AUTH_STACK, PRE_STACK } = ROUTER_PATH;

/** What a screen nearly always leads to: its code comes while the person looks at the one before. */
const NEXT: Record<string, (() => Promise<void>)[]> = {
  [AUTH_STACK.SPLASH]: [ScreensIndex.PinCode.load, ScreensIndex.Login.load],
  [AUTH_STACK.PIN_CODE]: [ScreensIndex.PreHome.load],
  [PRE_STACK]: [ScreensIndex.Home.load],
  WaitingCall: [ScreensIndex.QarTeleSeachClinic.load, ScreensIndex.Conference.load, ScreensIndex.VisitEnded.load],
};

/** Not before the screen itself has been drawn. */
const AFTER_MS = 100;

export const loadAhead = (route = ''): void => {
  const next = NEXT[route];
  // Without a network the screen asks for its code itself once it opens, and says what is wrong.
  if (next) setTimeout(() => next.forEach((load) => void load().catch(() => undefined)), AFTER_MS);
};
